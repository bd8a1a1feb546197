/*
 * Offers the player's labels as rows and shows the answer to the last request for permission. The
 * rows come from laAvailableLabels, while the choice and the answer live in the shared choices. A
 * tap calls laRequestPermission and keeps nothing here, so the panel changes when choices does.
 */
import { useLayoutEffect, useRef } from 'preact/hooks';
import { Icon } from '../../../ui/icon';
import { SheetRow } from '../../../ui/sheet-row';
import { useLive } from '../../../ui/use-live';
import { choices } from './choices';
import { laRequestPermission } from './greenlight';
import { laAvailableLabels } from './labels';

/** Lets the player choose a label. A tap asks it for permission. */
export function LabelPicker() {
  const { labelId, permission } = useLive(choices);
  const labels = laAvailableLabels();
  const [only, another] = labels;
  // A single label is marked as chosen even while labelId is unset. With two, labelId alone
  // decides.
  const chosen = another ? labelId : only?.id;
  const panel = useRef<HTMLElement>(null);
  const isNew = permission === null;
  // The empty list makes this run on mount only, so an answer that arrives later doesn't scroll
  // the page again.
  useLayoutEffect(() => {
    if (isNew) panel.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
  }, []);
  // This has to stay below the hooks, which must run in the same order on every render.
  if (labels.length === 0) return null;
  return (
    <section ref={panel} class="card scroll-mb-6 border-violet/40 bg-violet-soft">
      <h3 class="title text-[17px]">Whose record is this?</h3>
      <p class="small mt-1">
        A compilation goes out under the label's name, not yours. Each track stays credited to whoever made
        it.
      </p>
      <div class="pt-1">
        {labels.map(({ id, name, kind, roster }) => (
          <SheetRow
            key={id}
            icon={id === 'own' ? 'crown' : 'building'}
            value={name}
            line={`${kind} · ${roster.length} other artist${roster.length === 1 ? '' : 's'}`}
            isChosen={id === chosen}
            onClick={() => laRequestPermission(id)}
          />
        ))}
      </div>
      {permission ? (
        <p role="status" class={`flex gap-2 pt-3 text-[13px] ${permission.ok ? 'text-up' : 'text-down'}`}>
          <Icon name={permission.ok ? 'circle-check' : 'circle-xmark'} class="pt-0.5" />
          {permission.why}
        </p>
      ) : (
        <p class="small pt-3">
          {labels.length > 1 ? 'Pick one to ask for the greenlight.' : 'Tap to ask for the greenlight.'}
        </p>
      )}
    </section>
  );
}
