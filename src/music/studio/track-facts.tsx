/*
 * Shows the facts of a track as a card of fields and rows, and lets the player change them. The
 * values come in through `made`, and the edits made here go back through `changeSession`. Formats
 * and lengths are chosen in sheets that read `session` themselves, since they are opened without
 * props. Genre, theme and cover are chosen elsewhere, and the cover comes back through a callback.
 */
import { Fragment } from 'preact';
import { open } from '../../core/page';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { CheckBox } from '../../ui/check-box';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { useLive } from '../../ui/use-live';
import { SourcePill } from '../catalog/import-source';
import { TitleField } from '../catalog/title-field';
import { RELEASE_FORMATS, TRACK_LENGTHS } from './options.data';
import { openStudioGenreSelector } from './pickers/genre-picker';
import { openThemeSelector } from './pickers/theme-picker';
import { getThemeVisuals } from './pickers/themes.data';
import { changeSession, isWorthKeeping, type Session, session } from './session';
import css from './studio.module.css';

/** Everything about the track but its people. */
export function TrackFacts({ made }: { made: Session }) {
  // `onRealOne` is passed only while the session isn't worth keeping, so the way to
  // `openAutoMusic` is closed once there is work to lose. Without a theme, the row falls back to
  // the icon of 'Love'. The demand is compared with undefined rather than tested for truth, so a
  // figure of 0 would still get its mark.
  const { title, format, length, explicit, genres, themes, themeDemand } = made;
  return (
    <>
      <SectionTitle title="Track Details" />
      <div class="card py-1">
        <div class="flex gap-3.5 py-3">
          <div>
            <p class="small mb-1.5">Cover</p>
            <CoverWell made={made} />
          </div>
          <div class="min-w-0 flex-1">
            <p class="small">Track Name</p>
            <TitleField
              work="song"
              id="studio-title"
              label="Track Name"
              placeholder="Track Name"
              title={title}
              onChange={(typed) => changeSession({ title: typed })}
              onRealOne={isWorthKeeping(made) ? undefined : () => open('openAutoMusic', { kind: 'song' })}
            />
            <SourcePill id="am-song-source" source={made.autoMusicSource} />
          </div>
        </div>
        <SheetRow
          label="Release Format"
          value={format}
          chevron
          onClick={() => openSheet('Select Track Format', Formats)}
        />
        <SheetRow
          label="Track Length"
          value={lengthText(length)}
          chevron
          onClick={() => openSheet('Select Track Length', Lengths)}
        />
        <SheetRow
          picture={
            <span class="mx-auto grid size-7 place-items-center rounded-md bg-track font-extrabold text-[13px]">
              E
            </span>
          }
          value="Explicit Content"
          line="Mark if track has explicit lyrics"
          trailing={
            <CheckBox
              id="studio-explicit"
              label="Explicit Content"
              isOn={explicit}
              onChange={() => changeSession({ explicit: !explicit })}
            />
          }
        />
        <SheetRow label="Genre" value={genres.join(' · ')} chevron onClick={openStudioGenreSelector} />
        <SheetRow
          label="Vibe / Mood"
          value={
            <>
              <Icon name={getThemeVisuals(themes[0] ?? 'Love').icon} class="mr-1.5 text-violet-light" />
              {themes.join(' · ')}
            </>
          }
          line={themeDemand !== undefined && <DemandMark of={themeDemand} />}
          chevron
          onClick={openThemeSelector}
        />
      </div>
    </>
  );
}

/**
 * An empty cover counts as none: the well then shows the camera, and its spoken label changes to
 * match.
 */
function CoverWell({ made: { title, cover } }: { made: Session }) {
  // Opening the menu changes nothing in the session. The cover is replaced only when the menu
  // calls `use` with the chosen picture.
  const choose = () => open('coverArtMenu', { title, use: (chosen) => changeSession({ cover: chosen }) });
  return (
    <button
      type="button"
      aria-label={cover ? 'Change the cover' : 'Add art'}
      class={css.cover}
      onClick={choose}
    >
      {cover ? (
        <Cover src={cover} size="100%" radius={14} />
      ) : (
        <>
          <Icon name="camera" class="text-title" />
          <span class="bar-text mt-2 text-[10px] font-bold tracking-[0.08em]">ADD ART</span>
        </>
      )}
    </button>
  );
}

/**
 * The session stores only the `value` of a length, so the label and tag are looked up for display.
 * A length that isn't in the list is shown as it is stored.
 */
function lengthText(length: string): string {
  const known = TRACK_LENGTHS.find(({ value }) => value === length);
  return known ? `${known.label} — ${known.tag}` : length;
}

function Formats() {
  // Without a session this is undefined, so no format is marked as chosen.
  const format = useLive(session)?.format;
  return (
    <div>
      {RELEASE_FORMATS.map((name) => (
        <SheetRow
          key={name}
          value={name}
          isChosen={name === format}
          onClick={() => {
            // One tap is enough here: it stores the format and closes the sheet, whereas `Lengths`
            // stays open after a tap.
            changeSession({ format: name });
            closeBottomSheet();
          }}
        />
      ))}
    </div>
  );
}

/**
 * A tap stores the length at once, and the mark follows because the sheet reads the live session.
 * A heading or gap appears where the group differs from that of the entry before, so entries of
 * one group must stand next to each other in `TRACK_LENGTHS`, or their title would be repeated.
 * The first entry gets neither, as there is nothing above it to be separated from.
 */
function Lengths() {
  const length = useLive(session)?.length;
  return (
    <div>
      {TRACK_LENGTHS.map(({ value, label, tag, group }, place) => (
        <Fragment key={value}>
          {/* A new group without a title is separated by a gap. */}
          {place > 0 &&
            group !== TRACK_LENGTHS[place - 1]?.group &&
            (group ? <h3 class="label pt-4 pb-0.5">{group}</h3> : <div class="label pt-4 pb-0.5" />)}
          <SheetRow
            value={`${label} — ${tag}`}
            isChosen={value === length}
            onClick={() => changeSession({ length: value })}
          />
        </Fragment>
      ))}
      <div class="mt-4 flex gap-2.5">
        <PlainButton onClick={closeBottomSheet}>Cancel</PlainButton>
        <MainButton onClick={closeBottomSheet}>Select</MainButton>
      </div>
    </div>
  );
}

/** How much people want the theme with which the song was begun, in percent. */
function DemandMark({ of }: { of: number }) {
  // The bounds themselves belong to the lower band: 81 is viral, 80 is trending, and 50 is niche.
  // `isInDemand` uses the same limit of 80 for its bonus, so a change to one without the other
  // would make this mark disagree with it.
  if (of > 80) return <b class="animate-pulse text-up">🔥 VIRAL BOOST ACTIVE</b>;
  return of > 50 ? <b class="text-gold">📈 Trending</b> : <b class="text-down">📉 Niche</b>;
}
