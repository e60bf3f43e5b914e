import type { Picture } from "../../../engine";
import { line, picture, shape } from "../shapes";

/** A lifebelt round somebody's waist: its far side is behind him. */
export const wornBuoy = (): Picture =>
	picture("lifebelt round the waist", 270, 110, () => {
		const stripes = "M88 62L112 67L92 104L58 97zM182 62L158 67L178 104L212 97zM14 32L34 19L66 38L58 44z";
		return (
			shape("M86 9A131 50 0 1 0 202 12L182 33A74 19 0 1 1 90 33z", "#ea3d52") +
			shape(`${stripes}M256 32L236 19L204 38L212 44z`, "#ffffff") +
			line("M18 62Q28 78 50 86M108 98Q135 101 162 98", "#ff8f98", 6)
		);
	});
