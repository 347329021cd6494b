import {QueryClient} from '@tanstack/react-query'

/** The golf app's queries: their data goes with the last screen that shows it. */
export const createQueryClient = () =>
  new QueryClient({defaultOptions: {queries: {gcTime: 0}}})

export const queryClient = createQueryClient()
