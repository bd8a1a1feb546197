import type { ComponentChildren } from 'preact';
import { quoted } from '../../../common/quoted';
import { scoutOffice } from '../../../data/scouts';
import { AcrossTable } from '../../../ui/across-table';
import { executive } from './executive';

interface VisitProps {
  /** The person to visit. */
  name: string;
  posture: number;
  /** The colour of their mood, used for the light. */
  colour: string;
  says: string;
  /** Shown above their words. */
  children: ComponentChildren;
  /** Shown below their words. */
  aside?: string;
  /** Shown on their table. */
  table?: ComponentChildren;
  class?: string;
}

/** The person who speaks for a label, in their office. */
export const Visit = ({ name, posture, says, ...rest }: VisitProps) => (
  <AcrossTable person={executive({ name, posture })} room={scoutOffice(name)} said={quoted(says)} {...rest} />
);
