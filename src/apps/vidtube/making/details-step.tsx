/*
 * Lets the player fill in the thumbnail, texts, quality and production plan of the video. No field
 * keeps its value here: each shows what the draft holds and writes back its own property through
 * draft.change. The page then renders again with the new draft, which is how the thumbnail and the
 * price follow a choice. Options are pairs of the stored value and the text shown.
 */
import { formatMoney } from '../../../core/format';
import { formatVideoDuration } from '../../../data/video-formats';
import { inLanguage, inSense } from '../../../i18n/in-language';
import { chooseCover } from '../../../shell/making/choose-cover';
import { Icon } from '../../../ui/icon';
import { SelectField } from '../../../ui/select-field';
import { TextField } from '../../../ui/text-field';
import { VideoThumb } from '../pieces/video-thumb';
import { draft, type StepProps } from './draft';
import css from './making.module.css';
import { CONCEPTS, LOCATIONS, RUNTIMES, VIDEO_DIRECTOR_TIERS } from './production.data';
import { titleOf } from './publish';

/**
 * The first word of each pair is what the draft stores, so renaming one changes the data and not
 * just the label.
 */
const QUALITIES = [
  ['Low', '720p HD (Fast & Cheap)'],
  ['Medium', '1080p HD (Standard)'],
  ['High', '4K Ultra HD (High Cost)'],
] as const;

/**
 * Built once when the module loads, since it depends on the table alone. A tier that costs 0 reads
 * 'Free' after its label.
 */
const DIRECTORS = Object.entries(VIDEO_DIRECTOR_TIERS).map(
  ([tier, { label, cost }]) => [tier, `${label} · ${cost ? formatMoney(cost) : 'Free'}`] as const,
);

/** Step 2. The thumbnail is drawn again with every choice, so the player sees what it changes. */
export function DetailsStep({ video, song }: StepProps) {
  // A draft without a running time counts as 0 here. The runtime list leaves out 0, so it never
  // becomes a choice.
  const { cover, title, desc, durationSeconds = 0 } = video;
  const duration = formatVideoDuration(durationSeconds);
  // The cover reaches the draft only through the callback, once one has been chosen. The title
  // comes from titleOf, because the title field may still be empty.
  const change = () => chooseCover(draft, titleOf(video, song), (chosen) => draft.change({ cover: chosen }));
  // The thumbnail reads videoType while the draft calls it type, hence the extra property in the
  // preview. The button has a label only when there is a cover; before that, the visible word
  // 'Thumbnail' names it. Select fields work with strings, so the runtime is turned into text for
  // the field and back into a number for the draft.
  return (
    <div class="grid gap-4">
      <div class={css.lead}>
        <button
          id="vid-cover"
          type="button"
          aria-label={cover ? 'Change the thumbnail' : undefined}
          class={css.preview}
          onClick={change}
        >
          {cover ? (
            <VideoThumb video={{ ...video, videoType: video.type, duration }} />
          ) : (
            <span class={css.empty}>
              <Icon name="image" />
              Thumbnail
            </span>
          )}
        </button>
        <TextField
          id="vid-title"
          label="Title"
          rows={2}
          longest={null}
          placeholder="Create a title..."
          value={title}
          onChange={(next) => draft.change({ title: next })}
        />
      </div>
      <TextField
        id="vid-desc"
        label="Description"
        rows={3}
        longest={null}
        placeholder="Add description..."
        value={desc}
        onChange={(next) => draft.change({ desc: next })}
      />
      <SelectField
        id="vid-quality"
        label="Resolution & Quality"
        options={QUALITIES}
        value={video.quality}
        onChange={(quality) => draft.change({ quality })}
      />
      <div>
        <h2 class="title mt-3">Production plan</h2>
        <p class="small mt-1">Runtime and creative choices are saved on the finished video.</p>
      </div>
      <SelectField
        label="Final runtime"
        options={runtimesWith(durationSeconds)}
        value={String(durationSeconds)}
        onChange={(seconds) => draft.change({ durationSeconds: Number(seconds) })}
      />
      <SelectField
        label="Concept"
        options={Object.keys(CONCEPTS).map((concept) => [concept, inLanguage(inSense(concept, 'of a clip'))])}
        value={video.concept ?? ''}
        onChange={(concept) => draft.change({ concept })}
      />
      <SelectField
        label={inSense('Location', 'of a shoot')}
        options={Object.keys(LOCATIONS).map((location) => [location, location])}
        value={video.location ?? ''}
        onChange={(location) => draft.change({ location })}
      />
      <SelectField
        label="Director"
        options={DIRECTORS}
        value={video.directorTier ?? ''}
        onChange={(directorTier) => draft.change({ directorTier })}
      />
    </div>
  );
}

/**
 * In seconds, so 3 minutes 42. It only decides which choice gets the extra label; the draft's
 * default comes from elsewhere.
 */
const STANDARD = 222;

/** The usual choices and the video's own running time, because some formats begin with another one. */
const runtimesWith = (own: number) =>
  [...new Set([...RUNTIMES, own])]
    .filter((seconds) => seconds > 0)
    .sort((one, other) => one - other)
    .map((seconds) => {
      // If the video's own time is 95, it joins the usual choices at its place by number. If it is
      // one of them already, the set keeps a single entry. Adding it matters because the select
      // would otherwise have no option for its current value.
      const time = formatVideoDuration(seconds);
      return [String(seconds), seconds === STANDARD ? `${time} · Standard song video` : time] as const;
    });
