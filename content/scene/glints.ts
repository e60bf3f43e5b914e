import { Skeleton, type SkeletonData } from "../../engine";
import { GLINTS } from "../../game/scripts/frames/choose/SelectPanelFrame";
import { picture, shape } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { Thing } from "./thing";

/** Where the stars are, from the middle of what they lie on, in halves of its size; and how large they are. */
const STARS = [
	[-0.8, 0.72, 1],
	[0.86, 0.3, 0.72],
	[-0.5, -0.86, 0.6],
] as const;

const star = unlit(
	picture({ name: "glint", flies: true }, 64, 64, () =>
		[
			["M32 0Q36 28 64 32Q36 36 32 64Q28 36 0 32Q28 28 32 0z", "#f0a830"],
			["M32 7Q35 29 57 32Q35 35 32 57Q29 35 7 32Q29 29 32 7z", "#fffbe6"],
		]
			.map(([path, color]) => shape(path, color))
			.join(""),
	),
);

/** Stars that come and go on a thing, one after the other: it's worth a look. */
export function glints(width: number, height: number): Thing {
	const data: SkeletonData = {
		name: `glints ${width} ${height}`,
		bones: [
			{ name: "root" },
			...STARS.map(([x, y], i) => ({
				name: `${i}`,
				parent: "root",
				x: (x * width) / 2,
				y: (y * height) / 2,
			})),
		],
		slots: STARS.map((_, i) => ({ name: `${i}`, bone: `${i}`, picture: star })),
		motions: {
			idle: {
				length: 1.8,
				pose: (time, pose) => {
					for (const [i, [, , size]] of STARS.entries()) {
						const scale = size * (0.62 + 0.38 * Math.sin(2 * Math.PI * (time / 1.8 - i / STARS.length)));
						pose.bone(`${i}`, { scaleX: scale, scaleY: scale });
					}
				},
			},
		},
	};
	return new Thing(GLINTS).with(Skeleton, { data, animation: "idle", loop: true }).hidden();
}
