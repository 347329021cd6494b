/** To an Android emulator "localhost" is itself, and this the computer that it runs on. */
export const computer = '10.0.2.2'
