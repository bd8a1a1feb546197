/*
 * Finds the colour and icon for the certification of a work by looking for the name of a metal in
 * its label.
 */
import type { Certified } from '../../../core/record/release';

export interface Certificate {
  label: string;
  colour: string;
  icon: string;
}

/**
 * The first match wins, so "Certified Gold" turns out gold because Certified comes last.
 */
const METALS = [
  { metal: 'Diamond', colour: '#67e8f9', icon: 'gem' },
  { metal: 'Platinum', colour: '#e2e8f0', icon: 'compact-disc' },
  { metal: 'Gold', colour: '#fbbf24', icon: 'record-vinyl' },
  { metal: 'Silver', colour: '#94a3b8', icon: 'award' },
  { metal: 'Certified', colour: '#94a3b8', icon: 'award' },
];

/** The plaque that a work has on its wall. */
export function certificateOf(work: Certified): Certificate | null {
  // An empty certLabel gives way to certification.
  const label = work.certLabel || work.certification;
  if (!label) return null;
  // "2x platinum" matches Platinum and keeps its own wording.
  const metal = METALS.find((each) => label.toLowerCase().includes(each.metal.toLowerCase()));
  return metal ? { label, colour: metal.colour, icon: metal.icon } : null;
}
