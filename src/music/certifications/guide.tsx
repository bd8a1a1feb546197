/*
 * Shows the rules of the awards as a modal with fixed text. Nothing here is computed: the figures
 * are written out by hand and have to agree with the thresholds in the ladder and with the unit
 * calculation.
 */
import { showModal } from '../../shell/overlays/modal';
import css from './certifications.module.css';

/**
 * The first column is also the key of the row and the source of its metal. "Multi-" is cut off for
 * that, so Multi-Platinum is painted like Platinum. Between 2 and 10 million units the number is
 * rounded down: 3,400,000 units make "3x Platinum".
 */
const TIERS = [
  ['Certified', '50,000+ units', 'Your music is officially recognized. A milestone for any new artist.'],
  ['Silver', '100,000+ units', 'A strong regional hit. Proves your fanbase is growing.'],
  ['Gold', '500,000+ units', 'A serious commercial milestone. Top 40 territory.'],
  ['Platinum', '1,000,000+ units', 'One of the most recognized certifications in the industry.'],
  [
    'Multi-Platinum',
    '2,000,000+ units',
    'Each additional million units above Platinum earns another multiplier (2x, 3x, etc.).',
  ],
  ['Diamond', '10,000,000+ units', 'The highest certification tier. Reserved for all-time classics.'],
] as const;

/**
 * By these rules 300,000 streams make 2,000 units for a single but 200 for an album. Each sentence
 * serves as the key of its row, so no two may be alike.
 */
const RULES = [
  'Single: 150 streams or one direct sale = 1 unit.',
  'Album: 1,500 track streams or 10 track sales or one direct album sale = 1 unit.',
  'General MIAA awards use your total streams and sales. Country views are optional.',
  'Higher tiers override lower ones (Platinum replaces Gold, etc.).',
  'Multi-Platinum triggers at every additional 1M units.',
];

/**
 * Passes the component itself, so the guide is built by the modal and needs no props.
 */
export const openGuide = (): void => showModal('MIAA Certification Guide', Guide);

function Guide() {
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: nothing in it takes the focus, and keys have to scroll it.
    <div tabIndex={0} class="text-left">
      <h3 class="font-[680]">How Certifications Work</h3>
      <p class="small mt-1.5 text-[13px] leading-snug">
        MIAA awards are based on equivalent units earned by your released music. Songs and albums use
        different stream conversions. Existing awards in older saves remain earned.
      </p>
      <ul class="my-4 divide-y divide-line">
        {TIERS.map(([name, units, text]) => (
          <li key={name} class="py-2.5">
            <p class="flex flex-wrap items-baseline justify-between gap-x-3">
              <b class={css.award} data-metal={name.replace('Multi-', '')}>
                {name}
              </b>
              <span class="small font-[640]">{units}</span>
            </p>
            <p class="small mt-0.5">{text}</p>
          </li>
        ))}
      </ul>
      <section class="rounded-tile bg-riser p-3.5">
        <h3 class="label">Unit Calculation</h3>
        <ul class="small mt-2 grid gap-1.5">
          {RULES.map((rule) => (
            <li key={rule}>{rule}</li>
          ))}
        </ul>
      </section>
    </div>
  );
}
