/*
 * Checks that a class made by managerOver passes both arguments to its service.
 */
import {managerOver} from './managerOver'

test('a manager hands on every argument', () => {
  const service = {add: (one: number, other: number) => one + other}
  class Adder extends managerOver<typeof service>()('service', ['add']) {}
  expect(new Adder({service}).add(2, 3)).toBe(5)
})
