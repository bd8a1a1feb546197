import { refuseOnBreak } from '../../common/career-guard';
import { whyNot } from '../../core/refusal';
import { sentence } from '../../i18n/sentence';
import { counted } from '../../music/catalog/counted';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { TextField } from '../../ui/text-field';
import { useLive } from '../../ui/use-live';
import { useSmallDraft } from '../../ui/use-small-draft';
import { type CommandPlan, makesAlbum, mogulExecuteCommand, mogulPlanCommand, pending } from './command';
import { refuseBeyondQuota } from './quota';

/** Reads an order in plain words, shows how it was understood, and carries it out. */
export function CommandField() {
  const { text, change, end } = useSmallDraft('command');
  const order = useLive(pending);
  return (
    <div class="pb-2">
      <TextField
        id="mogul-command"
        label="What do you want to make?"
        placeholder="12 hip-hop songs, quality 75 to 95, promoted, and an album of the best 10 songs"
        rows={2}
        longest={300}
        value={text}
        onChange={(text) => change({ text })}
      />
      <div class="mt-2.5">
        <PlainButton onClick={() => mogulPlanCommand(text)}>Show the plan</PlainButton>
      </div>
      {order && <Understood order={order} onMade={end} />}
    </div>
  );
}

function Understood({ order, onMade }: { order: CommandPlan; onMade: () => void }) {
  const { count, genre, low, high, promote, albumCount, titles } = order;
  const hasAlbum = makesAlbum(order);
  const isTooMuch = whyNot(() => refuseBeyondQuota(count, hasAlbum ? 1 : 0));
  const make = () => {
    mogulExecuteCommand(order);
    onMade();
  };
  return (
    <div class="card mt-3">
      <b class="block font-[700]">{counted(count, `${genre} song`)}</b>
      <p class="small mt-1">{sentence`Unique in-game titles · quality ${low}–${high}`}</p>
      <p class="small mt-1">Credits rotate across the producer, writer, composer and mixer rosters.</p>
      <p class="small mt-1">{promote ? 'Promotion package included.' : 'No automatic promotion.'}</p>
      {hasAlbum && (
        <p class="small mt-1">
          {sentence`Album created from the best ${Math.min(albumCount, count)} tracks.`}
        </p>
      )}
      <p dir="auto" class="mt-2.5 mb-3.5 text-[14px]">
        {titles.join(' · ')}
      </p>
      <MainButton
        obstacle={isTooMuch ? 'Too much for these four weeks' : whyNot(() => refuseOnBreak('studio'))}
        onClick={make}
      >
        CONFIRM & CREATE
      </MainButton>
    </div>
  );
}
