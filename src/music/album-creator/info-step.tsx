/*
 * Renders the album's title, cover and format from the draft it is handed and keeps no state of
 * its own. Edits leave through changeDraft, chooseCover and selectFormat, and the result comes
 * back as a new album prop. An imported release adds its track list below the title. The format
 * decides whether the label picker follows at the end.
 */
import { counted } from '../../common/counted';
import { open } from '../../core/page';
import type { CatalogueSource } from '../../core/record/song-credits';
import { inSense } from '../../i18n/in-language';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { hueOf } from '../../ui/initials';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { SourcePill, SourceTracks } from '../catalog/import-source';
import { TitleField } from '../catalog/title-field';
import css from './creator.module.css';
import { changeDraft, isWorthKeeping, type ProjectDraft } from './draft';
import { FORMAT_GROUPS, LABEL_FORMATS } from './formats.data';
import { LabelPicker } from './label-album/label-picker';
import { laAvailableLabels } from './label-album/labels';
import { StepTitle } from './numbered-steps';
import { selectFormat } from './picks';
import { chooseCover } from './visit';

/** The step for title, cover and format. */
export function InfoStep({ album }: { album: ProjectDraft }) {
  // A missing cover swaps both the picture and the button's label. The source goes to SourcePill
  // as it is, but its track list needs at least one track. The comparison with 0 matters there: a
  // bare length of 0 would be rendered as text. TitleField gets its onRealOne handler only while
  // isWorthKeeping says no to the draft.
  const { title, cover, genre, albumType, autoMusicSource } = album;
  return (
    <>
      <StepTitle title="Album Info" line="Cover art, title, and format" />
      <section class="flex flex-col items-center" style={{ '--hue': hueOf(genre) }}>
        <button
          id="pc-cover"
          type="button"
          aria-label={cover ? 'Change the cover' : 'Add Cover'}
          class={css.record}
          onClick={chooseCover}
        >
          <span class={`vinyl ${css.disc}`} />
          {cover ? (
            <Cover src={cover} size="100%" radius={16} class="relative" />
          ) : (
            <span class={css.noCover}>
              <Icon name="camera" class="text-[24px]" />
              <span class="mt-2 text-[13px] font-[680]">Add Cover</span>
            </span>
          )}
        </button>
        <div class="mt-3 w-full">
          <p class="label mb-1 text-center">Album Title</p>
          <TitleField
            work="album"
            id="pc-title"
            label="Album Title"
            placeholder="Enter album title..."
            title={title}
            onChange={(typed) => changeDraft({ title: typed })}
            isCentred
            onRealOne={isWorthKeeping(album) ? undefined : () => open('openAutoMusic', { kind: 'album' })}
          />
        </div>
        <SourcePill id="am-album-source" source={autoMusicSource} />
      </section>
      {autoMusicSource && autoMusicSource.tracks.length > 0 && <ImportedTracks source={autoMusicSource} />}
      <SectionTitle title="Format" />
      {formatGroups().map(({ name, formats }) => (
        <section key={name} class="card mb-2.5 pt-3 pb-1">
          <h3 class="label">{inSense(name, 'of formats')}</h3>
          {formats.map((format) => {
            // The format's name serves as its identity: it is the row's key, the value handed to
            // selectFormat and what albumType is compared with. The label picker's condition
            // relies on the exact name "Label Album" too, so renaming a format means changing
            // these together.
            const isChosen = format.name === albumType;
            return (
              <SheetRow
                key={format.name}
                value={<span class={isChosen ? 'text-violet-light' : ''}>{format.name}</span>}
                line={format.line}
                isChosen={isChosen}
                onClick={() => selectFormat(format.name)}
              />
            );
          })}
        </section>
      ))}
      {albumType === 'Label Album' && <LabelPicker />}
    </>
  );
}

/** The tracks of the imported release, from which the player's own track list starts. */
const ImportedTracks = ({ source: { tracks } }: { source: CatalogueSource }) => (
  <section id="am-reference-tracks" class="card mt-4">
    <h3 class="font-[640]">Imported tracklist · {counted(tracks.length, 'song')}</h3>
    <p class="small my-2.5">
      These are new unreleased game tracks credited to your artist. The catalogue artist and release remain in
      the source details; no original audio is imported.
    </p>
    <SourceTracks tracks={tracks} />
  </section>
);

/**
 * Runs on each render, so the label formats come and go with the available labels. It builds a new
 * array and leaves the shared FORMAT_GROUPS untouched. Only the list depends on this: a draft that
 * already has "Label Album" shows the picker regardless.
 */
const formatGroups = () =>
  laAvailableLabels().length > 0 ? [...FORMAT_GROUPS, LABEL_FORMATS] : FORMAT_GROUPS;
