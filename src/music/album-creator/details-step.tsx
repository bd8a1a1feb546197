/*
 * Draws the form for the sound, story, distributor and budget of an album. Values come in through
 * `album` and each edit goes out through `changeDraft`, which replaces the draft, saves the game
 * and so brings the new value back as a prop. The only state kept here is the list of genres on
 * offer. `SoundChoice` is exported, so other kinds of album can show that part alone.
 */
import { useRef, useState } from 'preact/hooks';
import { isSameGenre } from '../../data/genres';
import { inSense } from '../../i18n/in-language';
import { Chip } from '../../ui/chip';
import { NumberInput } from '../../ui/number-input';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { Switch } from '../../ui/switch';
import { FIELD, TextField } from '../../ui/text-field';
import { useChosenInView } from '../../ui/when-laid-out';
import { changeDraft, type ProjectDraft } from './draft';
import { ALBUM_GENRES, ALBUM_MOODS } from './genres.data';
import { StepTitle } from './numbered-steps';
import { PartnerChoice } from './partner-choice';
import { calculateAlbumStrength } from './strength';
import { SubGenrePicker } from './sub-genre-picker';

/** The step for the concept of the album and its distributor. */
export function DetailsStep({ album }: { album: ProjectDraft }) {
  // The fields hold no copies of their own. What is typed is in the draft at once and stays when
  // the player leaves the step.
  const { mood, description, era, concept } = album;
  return (
    <>
      <StepTitle title="Album Details" line="Genre, mood, concept, distributor and budget" />
      <SoundChoice album={album} />
      <SectionTitle title="Mood" />
      <OneOf names={ALBUM_MOODS} current={mood} onChange={(name) => changeDraft({ mood: name })} />
      <PartnerChoice album={album} />
      <SectionTitle title="The story" />
      <div class="grid gap-2.5">
        <TextField
          id="pc-desc"
          label="Album Description"
          placeholder="What is this album about?"
          rows={3}
          value={description}
          onChange={(typed) => changeDraft({ description: typed })}
        />
        <TextField
          id="pc-era"
          label="Era or Aesthetic"
          placeholder="e.g. 90s Boom Bap, Dark Pop, Y2K..."
          value={era}
          onChange={(typed) => changeDraft({ era: typed })}
        />
        <TextField
          id="pc-concept"
          label="Concept or Theme"
          placeholder="What is the central idea behind this project?"
          rows={3}
          value={concept}
          onChange={(typed) => changeDraft({ concept: typed })}
        />
      </div>
      <SectionTitle title="Recording" />
      <BudgetField album={album} />
    </>
  );
}

/** Genre, sub-genre and the explicit label. Every kind of album needs them. */
export function SoundChoice({ album }: { album: ProjectDraft }) {
  const { genre, explicit } = album;
  // Finds the list's own spelling of the draft's genre, such as "Hip-Hop" for "Hip Hop", or
  // undefined if the list has no such genre.
  const nameIn = (names: readonly string[]) => names.find((each) => isSameGenre(each, genre));
  // The artist's genre may be missing in the list, so it is added. The order stays the same while the player taps.
  const [genres] = useState(() => (nameIn(ALBUM_GENRES) ? ALBUM_GENRES : [...ALBUM_GENRES, genre]));
  // A chip lights up only on an exact match, so `OneOf` gets the spelling of the list. With the
  // spelling of the draft, "Hip Hop" would leave every chip unlit.
  return (
    <>
      <h2 class="title mb-2">Genre</h2>
      <OneOf
        names={genres}
        current={nameIn(genres) ?? genre}
        onChange={(name) => changeDraft({ genre: name })}
      />
      <SubGenrePicker album={album} />
      <div class="card mt-2.5 py-1">
        <SheetRow
          value="Explicit Content"
          trailing={
            <Switch
              isOn={explicit}
              label="Explicit Content"
              onChange={(isOn) => changeDraft({ explicit: isOn })}
            />
          }
        />
      </div>
    </>
  );
}

interface OneOfProps {
  /**
   * Each name is both the label and the key of its chip, so a name must not occur twice.
   */
  names: readonly string[];
  /**
   * A name that isn't among `names` is allowed and lights no chip.
   */
  current: string;
  /**
   * Also called for the chip that is already on, with the same name, so a choice can be replaced
   * here but not cleared.
   */
  onChange: (name: string) => void;
}

function OneOf({ names, current, onChange }: OneOfProps) {
  const row = useRef<HTMLDivElement>(null);
  // The row scrolls sideways, so the current choice may lie outside the visible part. The hook
  // gets the row and the name to deal with that.
  useChosenInView(row, current);
  return (
    <div ref={row} class="side-scroll">
      {names.map((name) => (
        <Chip key={name} isOn={name === current} onClick={() => onChange(name)}>
          {name}
        </Chip>
      ))}
    </div>
  );
}

/** Lets the player choose the recording budget, and shows how it changes the album. */
function BudgetField({ album }: { album: ProjectDraft }) {
  // Calculated from the whole draft on each draw, so the number beside the label follows the
  // typing.
  const { budgetBoost } = calculateAlbumStrength(album);
  // A budget of 0 is passed as null, which leaves the field empty for its placeholder. An emptied
  // field is stored as 0, so the sums never meet a null.
  return (
    <label class="block">
      <span class="small flex justify-between">
        Recording Budget ($)
        <span class={budgetBoost > 0 ? 'text-up' : ''}>+{budgetBoost} strength</span>
      </span>
      <NumberInput
        id="pc-budget"
        placeholder={inSense('e.g. 5000', 'a budget')}
        class={FIELD}
        value={album.recordingBudget || null}
        onChange={(typed) => changeDraft({ recordingBudget: typed ?? 0 })}
      />
      <span class="small mt-1.5 block">
        Higher budget increases overall track quality. Will be deducted on compilation.
      </span>
    </label>
  );
}
