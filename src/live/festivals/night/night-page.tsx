import { UnderConstruction } from '../../../shell/under-construction';

/** The part of the night that `state.fes.night.step` names. */
export const NightPage = () => <UnderConstruction title="Festivals" />;
