import type { Picture } from "../../../engine";
import { type IconName, icon } from "../icons";
import { hang, line, picture } from "../shapes";

/** A camera on three legs, 150 by 220; it stands on them. */
export const onTripod = (camera: IconName, legs = "#3a3340"): Picture =>
	picture(
		`${camera} on a tripod ${legs}`,
		150,
		220,
		() => line("M75 110L22 216M75 110V218M75 110L128 216", legs, 12) + hang(icon(camera, 140), 75, 62),
	);
