/*
 * Lets the player name a record and choose its pressing type, sleeve and disc colour. The values
 * shown come from the draft in the props, while every change goes to the shared draft, one field
 * at a time. Type and colour are tied together: the type sets the colour until a swatch is picked,
 * and from then on the pick wins.
 */
import { pickImage } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import { asNamed } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { Pill } from '../../../ui/pill';
import { SectionTitle } from '../../../ui/section-title';
import { TextField } from '../../../ui/text-field';
import { discColour, draft, type VinylDraft } from './draft';
import { VINYL_PRESSING_TYPES } from './pressing-types.data';
import { StudioDisc } from './studio-disc';
import css from './vinyl.module.css';

/**
 * The first value of a pair is stored in the draft and compared as text with the current colour. A
 * pressing type whose colour isn't written exactly like one of these leaves all swatches
 * unpressed.
 */
const COLOURS = [
  ['#111111', 'Black'],
  ['#f8fafc', 'White'],
  ['#7c3aed', 'Violet'],
  ['#ec4899', 'Pink'],
  ['#ef4444', 'Red'],
  ['#f59e0b', 'Amber'],
  ['#22c55e', 'Green'],
  ['#0ea5e9', 'Blue'],
] as const;

/**
 * The picture arrives later, so the wait goes through the draft instead of awaiting the picker
 * directly. With no picture, the sleeve keeps the artwork it had.
 */
async function choose(): Promise<void> {
  const coverArt = await draft.forThisOne(pickImage());
  if (coverArt) draft.change({ coverArt });
}

/** How the record looks. */
export function EditionStep({ made, album }: { made: VinylDraft; album: Project }) {
  // The name stays on one line even when text with line breaks is pasted: a break and the spaces
  // around it become one space, so "First", a break and "Pressing" turn into "First Pressing". The
  // small discs show the colour of their own type, not the picked one.
  return (
    <>
      <SectionTitle title="Edition identity" />
      <TextField
        id="vinyl-name"
        label="Edition name"
        placeholder={asNamed(album.title)}
        isOneLine
        longest={70}
        value={made.editionName}
        onChange={(name) => draft.change({ editionName: name.replace(/\s*\n\s*/g, ' ') })}
      />
      <SectionTitle title="Pressing type" />
      <div class={css.types}>
        {VINYL_PRESSING_TYPES.map(({ name, line, colour }) => (
          <button
            key={name}
            type="button"
            aria-pressed={name === made.editionType}
            class={css.type}
            onClick={() => draft.change({ editionType: name })}
          >
            <StudioDisc type={name} colour={colour} art={made.coverArt} isSmall />
            <span class="min-w-0">
              <b class="block text-[13px] leading-tight">{name}</b>
              <span class="small block break-words text-[11px] leading-tight [font-stretch:84%]">{line}</span>
            </span>
          </button>
        ))}
      </div>
      <SectionTitle title="Exclusive sleeve artwork" />
      <div class="card flex items-center gap-4">
        <Cover src={made.coverArt} size={84} radius={4} />
        <div class="min-w-0">
          <b class="block">Vinyl cover</b>
          <p class="small mt-0.5 mb-2">Separate from the digital album artwork.</p>
          <Pill icon="image" onClick={choose}>
            Choose artwork
          </Pill>
        </div>
      </div>
      <SectionTitle title="Disc color" />
      <div class={css.swatches}>
        {COLOURS.map(([colour, name]) => (
          <button
            key={colour}
            type="button"
            aria-label={name}
            aria-pressed={colour === discColour(made)}
            style={{ background: colour }}
            onClick={() => draft.change({ discColor: colour })}
          />
        ))}
      </div>
    </>
  );
}
