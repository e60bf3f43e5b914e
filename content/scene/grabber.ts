import type { Picture } from "../../engine";
import { longArm } from "../kit/things";
import { type Thing, thing } from "./thing";

/** The large hand "zhua" that takes whoever has lost: the cue `grab` shows it. Any long picture will do, hand below. */
export function grabber(look: Picture = longArm()): Thing {
	return thing("zhua", look).anchor(0.5, 0.1).above(18).hidden();
}
