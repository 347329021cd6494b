/** Where the app finds the computer that it is developed on. */
export const computer = 'localhost'
