/*
 * Draws the career hub: a bar of section chips above the pane of the chosen section. The choice is
 * kept outside the component, in `shown`, so a chip, the planner or the screen that opens the hub
 * can all change it through `cvtCareerNavigate`.
 */
import type { ComponentType } from 'preact';
import { useRef } from 'preact/hooks';
import { state } from '../../../core/state';
import { ScreenFault } from '../../../shell/screen-fault';
import { Chip } from '../../../ui/chip';
import { EmptyState } from '../../../ui/empty-state';
import { Page } from '../../../ui/page';
import { useLive } from '../../../ui/use-live';
import { useChosenInView } from '../../../ui/when-laid-out';
import { CatalogPane } from '../catalog/catalog-pane';
import { EditionsPane } from '../editions/editions-pane';
import { FansPane } from '../fans/fans-pane';
import { BreakPane } from './break-pane';
import { HistoryPane } from './history-pane';
import { Overview } from './overview';
import { cvtCareerNavigate, SECTIONS, type SectionId, shownSection } from './shown';
import { ce2Status } from './status';

/**
 * The `Record` type makes the compiler ask for a pane whenever a section is added.
 */
const PANES: Record<SectionId, ComponentType> = {
  overview: Overview,
  catalog: CatalogPane,
  fans: FansPane,
  editions: EditionsPane,
  break: BreakPane,
  history: HistoryPane,
};

/** The pages about the career as a whole. */
export function EvolutionView() {
  const shown = useLive(shownSection);
  const bar = useRef<HTMLElement>(null);
  useChosenInView(bar, shown);
  // The section also serves as the key of `ScreenFault`, so moving to another one mounts it afresh
  // instead of keeping an earlier fault.
  const Pane = PANES[shown];
  const { name, colour } = ce2Status();
  return (
    <Page
      title="Career Evolution"
      line={name}
      trailing={<i class="size-2 rounded-full" style={{ background: colour }} />}
      top={
        <nav ref={bar} class="side-scroll" aria-label="Career Evolution">
          {(Object.keys(SECTIONS) as SectionId[]).map((id) => (
            <Chip key={id} isOn={id === shown} onClick={() => cvtCareerNavigate(id)}>
              {SECTIONS[id]}
            </Chip>
          ))}
        </nav>
      }
      list={shown}
    >
      <ScreenFault key={shown} name={shown} attempt={state} instead={<Unreadable />}>
        <Pane />
      </ScreenFault>
    </Page>
  );
}

/**
 * Takes the place of the pane alone. The title and the chips lie outside `ScreenFault`, so the
 * player can still move to another section.
 */
const Unreadable = () => (
  <EmptyState
    icon="triangle-exclamation"
    title="This career section could not be read from the current save."
  />
);
