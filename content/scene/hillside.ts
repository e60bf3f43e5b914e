import { dark, drawing, light, line, mix, shape } from "../kit/shapes";
import { type Thing, thing } from "./thing";

const WIDTH = 900;
const BOTTOM = -860;

/**
 * Ground that rises in terraces towards the back, so that much can stand in a picture without floating. `edges` are the
 * heights of the steps, from the highest on.
 */
export function hillside(color: string, edges: readonly number[]): Thing {
	const [top] = edges;
	const high = top + 16 - BOTTOM;
	const look = drawing(`hillside ${color}`, WIDTH, high, () =>
		edges
			.map((edge, i) => {
				const y = top - edge + 16;
				const ground = mix(light(color, 0.35), color, i / Math.max(1, edges.length - 1));
				const wave = `M0 ${y}Q225 ${y - 18} 450 ${y}T${WIDTH} ${y}`;
				return shape(`${wave}V${high}H0z`, ground) + line(wave, dark(color, 0.14), 8);
			})
			.join(""),
	);
	return thing("hillside", look).at(0, top + 16 - high / 2);
}
