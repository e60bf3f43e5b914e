import type { Picture, SkeletonData } from "../../engine";
import { box, boxes, disc, drawing, faint } from "../kit/shapes";
import { figure, type Thing } from "./thing";

/** Of its frame, and how far it rises in all; where its bulb is; seconds in which the column gets where it belongs. */
const SIZE = { width: 80, height: 340, rise: 232 };
const BULB = { x: -4, y: 48 };
const RISES = 0.5;
/** The column before it has risen: it just looks out of the bulb. */
const LEAST = 13;
const WIDE = 14;

const part = (name: string, width: number, height: number, draw: () => string): Picture =>
	drawing({ name: `thermometer ${name}`, tells: true, shines: null }, width, height, draw);

const frame = part("frame", SIZE.width, SIZE.height, () => {
	const marks = Array.from(
		{ length: 13 },
		(_, i) => [i % 3 ? 57 : 53, 40 + i * 18, i % 3 ? 8 : 12, 3] as const,
	);
	return (
		box(0, 0, 80, 340, "#8f5f3c", 20) +
		box(0, 0, 80, 334, "#c08a5a", 20) +
		box(8, 8, 64, 318, "#fff6e4", 14) +
		disc(40, 18, 4, "#8f5f3c") +
		boxes("#b99a7c", marks) +
		box(24, 30, 24, 262, "#dbe7ee", 12) +
		disc(36, 292, 23, "#dbe7ee")
	);
});

const liquid = (name: string, color: string) => ({
	column: part(`${name} column`, WIDE, SIZE.rise, () => box(0, 0, WIDE, SIZE.rise, color)),
	top: part(`${name} top`, WIDE, WIDE, () => disc(WIDE / 2, WIDE / 2, WIDE / 2, color)),
	bulb: part(`${name} bulb`, 34, 34, () => disc(17, 17, 17, color) + faint(0.6, disc(11, 11, 5, "#ffffff"))),
});

const COLD = liquid("cold", "#5bb4ec");
const WARM = liquid("warm", "#f0464d");

/**
 * An upright thermometer on a wall. It rises from blue to red with the answers, or falls, and is full after `full` of them: the
 * script names it as its `progress`.
 */
export function thermometer(
	name: string,
	answers: number,
	{ falls = false, full = answers }: { falls?: boolean; full?: number } = {},
): Thing {
	const warmthAt = (found: number) => (falls ? 1 - found / full : found / full);
	const motion = (from: number, to: number): SkeletonData["motions"][string] => ({
		length: RISES,
		stays: true,
		pose: (time, pose) => {
			const warmth = warmthAt(from + ((to - from) * time) / RISES);
			const high = LEAST + SIZE.rise * warmth;
			pose.bone("column", { scaleY: high / SIZE.rise });
			pose.bone("top", { y: high });
			for (const [slot, picture] of Object.entries(warmth > 0.5 ? WARM : COLD)) pose.picture(slot, picture);
		},
	});
	const later = Array.from({ length: answers }, (_, i) => [`idle${i + 1}`, motion(i, i + 1)]);
	const data: SkeletonData = {
		name,
		bones: [
			{ name: "root" },
			{ name: "column", parent: "root", ...BULB },
			{ name: "top", parent: "root", ...BULB },
		],
		// The frame alone is its shape: it throws the shadow.
		slots: [
			{ name: "frame", bone: "root", picture: frame, y: SIZE.height / 2 },
			{ name: "column", bone: "column", y: SIZE.rise / 2 },
			{ name: "top", bone: "top" },
			{ name: "bulb", bone: "root", ...BULB },
		],
		ahead: [COLD, WARM].flatMap((one) => Object.values(one)),
		motions: { idle: motion(0, 0), ...Object.fromEntries(later) },
	};
	return figure(name, data, "idle").size(SIZE.width, SIZE.height).anchor(0.5, 0);
}
