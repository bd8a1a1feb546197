import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { MainButton } from '../../../ui/main-button';

/** Invites to the next tour, or leads to the one that is running. */
export const Banner = () => (
  <section>
    <p class="label pt-2">Your next chapter</p>
    <h2 class="figure py-2 text-[34px]">
      Take your music
      <br />
      on the road.
    </h2>
    <p class="pb-3 text-ink-2">Build a route. Share the stage. Make every night yours.</p>
    {state.tour.active ? (
      <MainButton icon="arrow-right" onClick={() => open('renderActiveTour')}>
        Manage current tour
      </MainButton>
    ) : (
      <MainButton icon="arrow-right" onClick={() => open('initiateTourPlanning')}>
        Create a tour
      </MainButton>
    )}
  </section>
);
