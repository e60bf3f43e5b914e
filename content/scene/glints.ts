import { Skeleton } from "../../engine";
import { Glints } from "../../game/scripts/toolkit/Glints";
import { effect } from "../kit/effect";
import { picture, shape } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { group, Thing } from "./thing";

const star = unlit(
	picture(
		{ name: "glint", flies: true },
		64,
		64,
		() =>
			shape("M32 0Q36 28 64 32Q36 36 32 64Q28 36 0 32Q28 28 32 0z", "#f0a830") +
			shape("M32 7Q35 29 57 32Q35 35 32 57Q29 35 7 32Q29 29 32 7z", "#fffbe6"),
	),
);

/** Seconds in which a star comes and goes: no two of them together. */
const TWINKLES = [1.7, 2, 2.3];

/** Stars for whatever answers in the scene where nothing else does. */
export const glints = (): Thing =>
	group(
		"glints",
		TWINKLES.map((length) => {
			const twinkle = (time: number) => 0.7 - 0.3 * Math.cos((2 * Math.PI * time) / length);
			const data = effect(
				`glint ${length}`,
				{ star },
				{
					idle: {
						length,
						pose: (time, pose) => pose.bone("root", { scaleX: twinkle(time), scaleY: twinkle(time) }),
					},
				},
			);
			return new Thing("").with(Skeleton, { data, animation: "idle", loop: true });
		}),
	)
		.with(Glints)
		.hidden();
