import { type Live, live } from '../../core/live';
import { closeCover, covers, showCover } from '../../shell/overlays/covers';
import { Icon } from '../../ui/icon';
import { ProgressBar } from '../../ui/progress-bar';
import { useLive } from '../../ui/use-live';
import css from './industry.module.css';

/** Work that changes the whole industry. The player has to wait for it. */
export interface Undertaking {
  /** Only one with the same id can run at a time. */
  id: string;
  title: string;
  /** The first message on the loading screen. */
  line: string;
  work: (report: (line: string, part: number) => void) => Promise<void>;
}

interface Progress {
  line: string;
  /** The progress, from 0 to 1. */
  part: number;
}

export async function undertake({ id, title, line, work }: Undertaking): Promise<void> {
  if (covers.value.some((cover) => cover.id === id)) return;
  const progress = live<Progress>({ line, part: 0 });
  showCover(id, title, Working, { title, progress });
  try {
    await work((line, part) => progress.set({ line, part }));
  } finally {
    closeCover(id);
  }
}

function Working({ title, progress }: { title: string; progress: Live<Progress> }) {
  const { line, part } = useLive(progress);
  return (
    <div class={css.working}>
      <span class={css.globe}>
        <Icon name="globe" />
      </span>
      <h2 class="title mt-8 text-balance text-[22px]">{title}</h2>
      <ProgressBar value={part} label={title} class="mt-5 w-56" />
      <p role="status" class="small mt-3 min-h-4 text-[13px]">
        {line}
      </p>
    </div>
  );
}
