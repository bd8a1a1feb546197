import { useEffect, useRef, useState } from 'preact/hooks';
import type { Project } from '../../../core/record/project';
import { sentence } from '../../../i18n/sentence';
import {
  paintTracker,
  type TrackerCard,
  trackerParts,
  trackerSize,
} from '../../../imaging/cards/album-tracker';
import { Chip } from '../../../ui/chip';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { projectWith } from '../../catalog/find';
import { SNAPSHOT_PLATFORMS } from '../snapshot/platform-totals';
import { albumTracker } from './album-tracker';
import { changeDesign, type TrackerDesign, trackerDesign } from './design';
import { DesignPanel } from './design-panel';
import { exportTracker } from './export-tracker';
import css from './tracker.module.css';

/** The streams of an album as a picture that the player can design and share. */
export function TrackerView({ id }: { id: number }) {
  const album = projectWith(id);
  return (
    <div class={css.page}>
      {album ? (
        <Studio album={album} />
      ) : (
        <>
          <ScreenHeader title="Album Analytics" />
          <EmptyState icon="compact-disc" title="Album not found." />
        </>
      )}
    </div>
  );
}

function Studio({ album }: { album: Project }) {
  const [design, setDesign] = useState(trackerDesign);
  const [isDesigning, showPanel] = useState(false);
  const [isSaving, setSaving] = useState(false);
  const change = (wish: Partial<TrackerDesign>) => setDesign(changeDesign(wish));
  const save = async (hasWatermark: boolean) => {
    setSaving(true);
    try {
      await exportTracker(album.id, design, hasWatermark);
    } finally {
      setSaving(false);
    }
  };
  return (
    <>
      <ScreenHeader
        title="Album Analytics"
        trailing={
          <button
            type="button"
            aria-label="Design"
            aria-expanded={isDesigning}
            class={css.tool}
            onClick={() => showPanel(!isDesigning)}
          >
            <Icon name="palette" />
          </button>
        }
      />
      <div class={`side-scroll ${css.services}`}>
        {SNAPSHOT_PLATFORMS.map(({ key, name }) => (
          <Chip key={key} isOn={key === design.platform} onClick={() => change({ platform: key })}>
            {name}
          </Chip>
        ))}
      </div>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the picture can be larger than the screen. */}
      <div class={css.table} tabIndex={0}>
        <Picture card={albumTracker(album, design)} design={design} />
      </div>
      {isDesigning ? (
        <DesignPanel design={design} onChange={change} onDone={() => showPanel(false)} />
      ) : (
        <div class={css.dock}>
          <PlainButton disabled={isSaving} onClick={() => save(false)}>
            Without watermark
          </PlainButton>
          <MainButton icon="download" disabled={isSaving} onClick={() => save(true)}>
            Export Image
          </MainButton>
        </div>
      )}
    </>
  );
}

interface PictureProps {
  card: TrackerCard;
  design: TrackerDesign;
}

function Picture({ card, design }: PictureProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const { theme, accent, cover, zoom } = design;
  const [width, height] = trackerSize(card);
  const contents = JSON.stringify([card, theme, accent, cover, zoom]);
  useEffect(() => {
    let isCurrent = true;
    const paint = async () => {
      const parts = await trackerParts(card);
      const surface = canvas.current;
      if (!isCurrent || !surface) return;
      // On the screen it is often smaller than the picture that is exported.
      const scale = Math.min(1, (surface.clientWidth * devicePixelRatio) / width);
      // The size is set only now, because it wipes the old picture away.
      [surface.width, surface.height] = [width * scale, height * scale];
      const pen = surface.getContext('2d')!;
      pen.scale(scale, scale);
      paintTracker(pen, card, design, parts);
    };
    paint().catch((fault: unknown) => console.error('The stream tracker could not be drawn', fault));
    return () => {
      isCurrent = false;
    };
  }, [contents]);
  return (
    <canvas
      ref={canvas}
      id="cvt-report-canvas"
      role="img"
      aria-label={sentence`The streams of ${card.title}, track by track`}
      style={{ width: `${Math.round(zoom * 100)}%`, aspectRatio: `${width} / ${height}` }}
    />
  );
}
