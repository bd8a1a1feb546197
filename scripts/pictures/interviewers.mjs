/*
 * Turns a table of appearances into one drawing function per outlet, under the same keys. The
 * records go to seated as they stand, so their field names must match what it reads; hair, beard,
 * glasses and hasHeadphones are left out where a person has none listed.
 */
import { seated } from './executives.mjs';

/** Who asks the questions, by the outlet they work for. The face of their mood is laid over the picture. */
const people = {
  local_radio: {
    head: 'short1',
    skin: '#e3ad86',
    hair: '#7a3f20',
    wears: ['check', '#2f6fd0', '#17305c'],
    beard: 'full2',
    hasHeadphones: true,
  },
  blog: {
    head: 'buns',
    skin: '#8a5638',
    hair: '#1d1210',
    wears: ['stripes', '#1f9d55', '#f3efe6'],
    glasses: 'glasses2',
  },
  podcast: {
    head: 'longBangs',
    skin: '#f3d0b4',
    hair: '#6a3fd0',
    wears: ['plain', '#2a1f4a'],
    hasHeadphones: true,
  },
  magazine: {
    head: 'mediumStraight',
    skin: '#f6d3b5',
    hair: '#17131a',
    wears: ['plain', '#e0407f'],
    glasses: 'glasses5',
  },
  tv_show: { head: 'short3', skin: '#d9a27c', hair: '#2c1b18', wears: ['pins', '#1b2440', '#3a4a7a'] },
  hot_ones: { head: 'noHair1', skin: '#efc6a6', wears: ['leaves', '#c8322c', '#f2b632'], beard: 'full' },
  room: {
    head: 'cornrows2',
    skin: '#6f4630',
    wears: ['plain', '#e9eef5'],
    beard: 'goatee1',
    hasHeadphones: true,
  },
  vibe: { head: 'hijab', skin: '#c58a60', hair: '#2fb0a0', wears: ['plain', '#12756f'] },
  plug: {
    head: 'turban',
    skin: '#b87a50',
    hair: '#e5902c',
    wears: ['plain', '#39405c'],
    beard: 'full4',
    glasses: 'glasses',
  },
};

/**
 * Each value is a function, so nothing is drawn on loading, and every call runs seated again for
 * that person.
 */
export const interviewers = Object.fromEntries(
  Object.entries(people).map(([outlet, person]) => [outlet, () => seated(person)]),
);
