import {createAction} from '@reduxjs/toolkit'

/** Signs the fantasy side out; each slice decides what it keeps. */
export const resetAllStateAction = createAction('reset')
