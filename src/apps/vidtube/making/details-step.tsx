import { capitalised, formatMoney } from '../../../core/format';
import { formatVideoDuration } from '../../../data/video-formats';
import { inLanguage, inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { chooseCover } from '../../../shell/making/choose-cover';
import { Choices } from '../../../ui/choices';
import { Fold } from '../../../ui/fold';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import { TextField } from '../../../ui/text-field';
import { Tick } from '../../../ui/tick';
import { VideoThumb } from '../pieces/video-thumb';
import { draft, type StepProps } from './draft';
import css from './making.module.css';
import { directorOf } from './production';
import { COMMON_DIRECTORS, CONCEPTS, LOCATIONS, RUNTIMES, VIDEO_DIRECTOR_TIERS } from './production.data';
import { titleOf } from './publish';

const QUALITIES: Readonly<Record<string, string>> = {
  Low: '720p HD (Fast & Cheap)',
  Medium: '1080p HD (Standard)',
  High: '4K Ultra HD (High Cost)',
};

/** Step 2. The thumbnail is drawn again with every choice, so the player sees what it changes. */
export function DetailsStep({ video, song }: StepProps) {
  const shown = { ...video, videoType: video.type, songTitle: song.title };
  const duration = formatVideoDuration(video.durationSeconds ?? 0);
  const change = () => chooseCover(draft, titleOf(video, song), (cover) => draft.change({ cover }));
  return (
    <>
      <button type="button" aria-label="Change the thumbnail" class={css.preview} onClick={change}>
        <VideoThumb video={{ ...shown, duration }} />
        <span class={css.change}>
          <Icon name="image" /> Thumbnail
        </span>
      </button>
      <div class="mt-4 grid gap-3">
        <TextField
          id="vid-title"
          label="Title"
          rows={1}
          longest={120}
          placeholder="Create a title..."
          value={video.title}
          onChange={(title) => draft.change({ title })}
        />
        <TextField
          id="vid-desc"
          label="Description"
          rows={2}
          placeholder="Add description..."
          value={video.desc}
          onChange={(desc) => draft.change({ desc })}
        />
      </div>

      <h2 class="title mt-7">Production plan</h2>
      <p class="small mt-1">Runtime and creative choices are saved on the finished video.</p>

      <h3 class="label mt-5 mb-2">Concept</h3>
      <div class={`side-scroll ${css.shots}`}>
        {Object.keys(CONCEPTS).map((concept) => (
          <button
            key={concept}
            type="button"
            aria-pressed={concept === video.concept}
            class={css.shot}
            onClick={() => draft.change({ concept })}
          >
            <VideoThumb video={{ cover: video.cover, concept, location: video.location }} hasNoTime />
            <span class="mt-1.5 block text-[13px] font-[620]">{inSense(concept, 'of a clip')}</span>
          </button>
        ))}
      </div>

      <Choices
        label="Location"
        choices={Object.keys(LOCATIONS)}
        chosen={video.location ?? ''}
        onChoose={(location) => draft.change({ location })}
      />
      <Choices
        label="Final runtime"
        choices={runtimesWith(video.durationSeconds ?? 0)}
        chosen={video.durationSeconds ?? 0}
        show={(seconds) =>
          seconds === 222
            ? sentence`${formatVideoDuration(seconds)} · Standard song video`
            : formatVideoDuration(seconds)
        }
        onChoose={(durationSeconds) => draft.change({ durationSeconds })}
      />
      <Choices
        label="Resolution & Quality"
        choices={Object.keys(QUALITIES)}
        show={(quality) => QUALITIES[quality]!}
        chosen={video.quality}
        onChoose={(quality) => draft.change({ quality })}
      />

      <h3 class="label mt-5 mb-1">Director</h3>
      {DIRECTORS.slice(0, COMMON_DIRECTORS).map(([tier]) => (
        <Director key={tier} tier={tier} video={video} />
      ))}
      <Fold
        title="More directors"
        isOpen={DIRECTORS.findIndex(([tier]) => tier === video.directorTier) >= COMMON_DIRECTORS}
      >
        {() =>
          DIRECTORS.slice(COMMON_DIRECTORS).map(([tier]) => <Director key={tier} tier={tier} video={video} />)
        }
      </Fold>
    </>
  );
}

const DIRECTORS = Object.entries(VIDEO_DIRECTOR_TIERS);

function Director({ tier, video }: Pick<StepProps, 'video'> & { tier: string }) {
  const { label, cost } = directorOf({ ...video, directorTier: tier });
  const [name, specialty] = inLanguage(label).split(' · ');
  const isChosen = tier === video.directorTier;
  return (
    <div class="sheet-row">
      <Tick isOn={isChosen} />
      <RowText isPressed={isChosen} onClick={() => draft.change({ directorTier: tier })}>
        <span class="block font-[620] leading-[1.25]">{name}</span>
        {specialty && <span class="small block">{capitalised(specialty)}</span>}
      </RowText>
      <span class="row-end">{cost ? formatMoney(cost) : 'Free'}</span>
    </div>
  );
}

/** The usual choices and the video's own running time, because some formats begin with another one. */
const runtimesWith = (own: number): number[] =>
  [...new Set([...RUNTIMES, own])].filter((seconds) => seconds > 0).sort((one, other) => one - other);
