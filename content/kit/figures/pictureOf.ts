import type { Picture } from "../../../engine/assets/picture";
import type { BoneData, SlotData } from "../../../engine/skeleton/data";
import { at, cutTo, drawing, hang, type Markup, markup, nameOf } from "../shapes";
import type { Figure } from "./figure";
import type { Moment } from "./stance";

/**
 * The same figure in another stance, for a picture of it: `pictureOf(name, inStance(doll("man"), { lean: 8 }))`. It looks to
 * the left or down with -1, to the right or up with 1; a face that it makes turns its eyes if the stance names it.
 */
export function inStance(figure: Figure, stance: Moment, x = 0, y = 0): Figure {
	const worn = (name: string) => figure.slots.find((slot) => slot.name === name)?.picture ?? null;
	const moment = { ...figure.rest, ...stance };
	const before = figure.solve(figure.rest).bones;
	const { bones: now, pictures } = figure.solve(moment, { worn, facing: x || y ? { x, y } : undefined });
	const bones = figure.bones.map((bone) => {
		const [from, to] = [before[bone.name] ?? {}, now[bone.name] ?? {}];
		return {
			...bone,
			x: (bone.x ?? 0) - (from.x ?? 0) + (to.x ?? 0),
			y: (bone.y ?? 0) - (from.y ?? 0) + (to.y ?? 0),
			angle: (bone.angle ?? 0) - (from.angle ?? 0) + (to.angle ?? 0),
			scaleX: ((bone.scaleX ?? 1) / (from.scaleX ?? 1)) * (to.scaleX ?? 1),
			scaleY: ((bone.scaleY ?? 1) / (from.scaleY ?? 1)) * (to.scaleY ?? 1),
			skew: (bone.skew ?? 0) - (from.skew ?? 0) + (to.skew ?? 0),
		};
	});
	const slots = figure.slots.map((slot) => {
		const { [slot.name]: picture = slot.picture } = pictures;
		return { ...slot, picture: picture ?? undefined };
	});
	return { ...figure, bones, slots };
}

/** Whatever hangs on a bone is smaller. */
const FAR = 200;
/** Shares of the way round a joint, and how high the slices between both halves are. */
const [SLICES, HIGH] = [[0.25, 0.5, 0.75], 6];

/** What lies on a bone, seen from its parent. */
function placed({ x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1, skew = 0 }: BoneData): string {
	const lean = (skew * Math.PI) / 180;
	return `translate(${x} ${-y}) rotate(${-angle}) matrix(${scaleX} 0 ${Math.sin(lean) * scaleY} ${Math.cos(lean) * scaleY} 0 0)`;
}

/** A picture that goes round a joint, as seen from its bone: two halves, and slices that round the corner between them. */
function round({ bends, bone, y = 0 }: SlotData, bones: readonly BoneData[], shown: Picture): Markup {
	const whole = hang(shown, 0, -y);
	const [own, other] = [bone, bends?.with].map((name) => bones.find((one) => one.name === name));
	const turn = ((own?.angle ?? 0) - (other?.angle ?? 0)) * Math.sign(own?.scaleX ?? 1);
	if (bends?.joint === undefined || Math.abs(turn) < 1) return whole;
	const [joint, isBelow] = [-(bends.from + bends.to) / 2, bends.from > bends.to];
	const id = `v${nameOf(whole)}`;
	const slice = (share: number, from: number, to: number, body = `<use href="#${id}"/>`) =>
		at(0, joint, cutTo(-FAR, from, 2 * FAR, to - from, at(FAR, -joint - from, body)), 1, turn * share);
	return (
		slice(0, isBelow ? 0 : -FAR, isBelow ? FAR : 0, `<g id="${id}">${whole}</g>`) +
		slice(1, isBelow ? -FAR : 0, isBelow ? 1 : FAR) +
		(Math.abs(turn) < 15 ? "" : SLICES.map((share) => slice(share, -HIGH, HIGH)).join(""))
	);
}

/** A figure as a picture, feet on the lower edge: for those who only stand there, in a doorway or a window. */
export function pictureOf(name: string, { bones, slots }: Figure, width = 300, height = 450): Picture {
	const places = new Map<string | undefined, string>([[undefined, `translate(${width / 2} ${height - 16})`]]);
	for (const bone of bones) places.set(bone.name, `${places.get(bone.parent)} ${placed(bone)}`);
	return drawing(name, width, height, () =>
		slots
			.map((slot, i) => {
				const { bone, picture: shown, x = 0, angle = 0, withLast } = slot;
				return shown && !(withLast && !slots[i - 1].picture)
					? `<g transform="${places.get(bone)} translate(${x} 0) rotate(${-angle})">${round(slot, bones, shown)}</g>`
					: "";
			})
			.join(""),
	);
}

/**
 * Somebody from the waist up, as one sees him through a window or a hole; he ends at the lower edge. A high hat needs some more
 * height `above`.
 */
export function halfOf(name: string, figure: Figure, above = 0): Picture {
	const [width, height] = [300, 270 + above];
	const whole = pictureOf(`whole ${name}`, figure, width);
	return drawing(
		name,
		width,
		height,
		() =>
			`<svg width="${width}" height="${height}" viewBox="0 ${-above} ${width} ${height}">${markup(whole)}</svg>`,
	);
}
