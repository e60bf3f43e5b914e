import type { Picture } from "../../../engine/assets/picture";
import { at, box, dark, light, line, type Markup, picture, randomFrom, shape, times } from "../shapes";

/** A garment as it has been dropped, some 200 wide, about its own middle. */
const DROPPED =
	"M-96 22Q-108 -18 -64 -26Q-40 -56 2 -44Q40 -60 66 -30Q108 -22 98 20Q92 46 48 40Q16 56 -20 42Q-72 54 -96 22z";

/** What shows of each that it was clothes: stripes, a sleeve, a trouser leg, a collar, buttons. */
const DETAILS: readonly ((color: string) => Markup)[] = [
	(color) =>
		line(
			"M-62 -20Q-46 8 -58 38M-22 -38Q-4 -2 -18 40M22 -46Q40 -8 26 44M62 -28Q76 4 64 36",
			light(color, 0.5),
			8,
		),
	(color) =>
		shape("M30 -8Q74 -14 82 22L92 78H50L44 34Q28 24 30 -8z", dark(color, 0.1)) +
		box(47, 68, 48, 16, light(color, 0.5), 6) +
		line("M48 36Q62 30 70 36", dark(color, 0.3), 4),
	(color) =>
		shape("M-70 4Q-30 -12 -22 20L-30 92H-78L-82 30z", dark(color, 0.08)) +
		line("M-52 20L-56 88", dark(color, 0.26), 3) +
		box(-80, 82, 52, 12, light(color, 0.35), 4),
	(color) =>
		shape("M-34 -42Q0 -20 34 -46L22 -6L0 -22L-24 -4z", light(color, 0.6)) +
		times(3, (i) => `<circle cx="${2 + i * 3}" cy="${-4 + i * 17}" r="4.5" fill="${light(color, 0.7)}"/>`),
];

/** A garment with its folds and the shadow that it throws on the one below. */
const garment = (color: string, kind: number): Markup =>
	at(0, 9, shape(DROPPED, "#3a1d2a33")) +
	shape(DROPPED, color) +
	line("M-80 14Q-50 -10 -20 12M-58 -12Q-20 -30 10 -14M16 22Q50 4 84 16", dark(color, 0.22), 5) +
	line("M-60 -22Q-36 -44 0 -36", light(color, 0.4), 5) +
	DETAILS[kind % DETAILS.length](color);

/** Clothes that somebody has thrown on one another, in few colours: the lower ones lie in front. */
export function clothesPile(width: number, height: number, ...colors: readonly string[]): Picture {
	return picture(`pile of clothes ${width} ${height} ${colors.join(" ")}`, width, height, () => {
		const random = randomFrom(width + height);
		const size = Math.min(1, width / 330);
		const [half, deep] = [100 * size, 62 * size];
		const rows = Math.max(1, Math.round((height - 2 * deep) / (50 * size)));
		let count = 0;
		return times(rows + 1, (row) => {
			const room = (width / 2 - half) * (row / rows) ** 0.75;
			const many = Math.round(room / (half * 0.66));
			return times(many + 1, (i) => {
				const x = width / 2 + (many ? (i / many - 0.5) * 2 * room : 0);
				const y = deep + ((height - 2 * deep) * row) / rows - (many ? Math.abs(i / many - 0.5) * -14 : 0);
				const turn = (random() - 0.5) * 26;
				// On the ground no sleeve hangs down.
				const kind = row === rows ? (count % 2) * 3 : count;
				const piece = garment(colors[(count + row) % colors.length], kind);
				count++;
				return at(x, y, piece, size, turn);
			});
		});
	});
}
