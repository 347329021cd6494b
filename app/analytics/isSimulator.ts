/*
 * Hands on the device's emulator flag as a promise, so callers must await it.
 */
import {device} from '@platform/device'

export const isSimulator = async (): Promise<boolean> => device.isEmulator
