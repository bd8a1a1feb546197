import { useEffect, useLayoutEffect, useRef } from 'preact/hooks';
import { whyNot } from '../../core/refusal';
import { sentence } from '../../i18n/sentence';
import { counted } from '../../music/catalog/counted';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { TextField } from '../../ui/text-field';
import { useLive } from '../../ui/use-live';
import {
  type CommandPlan,
  makesAlbum,
  mogulExecuteCommand,
  mogulPlanCommand,
  pending,
  typedOrder,
} from './command';
import { plan } from './plan';
import { refuseBeyondQuota, roomLeft } from './quota';
import { RoomLine } from './room-line';

/** Reads an order in plain words, and shows how it was understood. The button for it stands in the dock. */
export function CommandField({ order }: { order: CommandPlan | null }) {
  const text = useLive(typedOrder);
  const forget = () => pending.set(null);
  const type = (text: string) => {
    // The plan was for the words from before.
    forget();
    typedOrder.set(text);
  };
  useEffect(() => {
    // Whoever changes the form above wants the dock back for it.
    const stop = plan.subscribe(forget);
    return () => {
      stop();
      forget();
    };
  }, []);
  return (
    <div class="pb-2">
      <TextField
        id="mogul-command"
        label="What do you want to make?"
        placeholder="12 hip-hop songs, quality 75 to 95, promoted, and an album of the best 10 songs"
        rows={2}
        longest={300}
        value={text}
        onChange={type}
      />
      <div class="mt-2.5">
        <PlainButton onClick={() => mogulPlanCommand(text)}>Show the plan</PlainButton>
      </div>
      {order && <Understood order={order} />}
    </div>
  );
}

const nameOf = ({ count, genre }: CommandPlan): string => counted(count, `${genre} song`);

function Understood({ order }: { order: CommandPlan }) {
  const { count, low, high, promote, albumCount, titles } = order;
  const card = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => card.current?.scrollIntoView({ block: 'nearest' }), [order]);
  return (
    <div ref={card} class="card mt-3 scroll-mb-3">
      <b class="block font-[700]">{nameOf(order)}</b>
      <p class="small mt-1">{sentence`Unique in-game titles · quality ${low}–${high}`}</p>
      <p class="small mt-1">Credits rotate across the producer, writer, composer and mixer rosters.</p>
      <p class="small mt-1">{promote ? 'Promotion package included.' : 'No automatic promotion.'}</p>
      {makesAlbum(order) && (
        <p class="small mt-1">
          {sentence`Album created from the best ${Math.min(albumCount, count)} tracks.`}
        </p>
      )}
      <p dir="auto" class="mt-2.5 text-[14px]">
        {titles.join(' · ')}
      </p>
    </div>
  );
}

/** Carries out the order that the player sees. */
export function OrderDock({ order }: { order: CommandPlan }) {
  const isTooMuch = whyNot(() => refuseBeyondQuota(order.count, makesAlbum(order) ? 1 : 0)) !== null;
  const make = () => {
    mogulExecuteCommand(order);
    typedOrder.set('');
  };
  return (
    <>
      <b class="mb-1 block text-center">{nameOf(order)}</b>
      <RoomLine room={roomLeft()} isTooMuch={isTooMuch} />
      <MainButton obstacle={isTooMuch ? 'Too much for these four weeks' : null} onClick={make}>
        CONFIRM & CREATE
      </MainButton>
    </>
  );
}
