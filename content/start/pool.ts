/*
 * Makes small nodes for repeated use, which are found by their names in `prefabs`. The moving ones
 * get their motion from a `Skeleton`, whose data combines pictures with named animations.
 */
import { Label, type MotionData, type NodeSpec, ref, Skeleton } from "../../engine";
import { errorTime } from "../../game/scripts/screens/errorTime";
import { tap } from "../../game/scripts/screens/tap";
import { effect, jumpIn } from "../kit/effect";
import { icon } from "../kit/icons";
import { drawing, markup } from "../kit/shapes";
import { burst, ring, tapRings } from "../kit/ui";
import { Thing, thing } from "../scene/thing";

const RING = 120;

/**
 * Both animations use the same two rings with the roles swapped, so the name of the animation
 * decides between red and green.
 */
const circle = new Thing("circle").size(RING, RING).with(Skeleton, {
	data: effect(
		"circle",
		{ red: ring(RING, "red"), green: ring(RING, "green") },
		{ animation: jumpIn("red", "green"), animation2: jumpIn("green", "red") },
	),
	animation: "animation",
});

const spreading: MotionData = {
	length: 0.4,
	// Grows from 0.3 to 1.1 while fading from 1 to 0; halfway, at 0.2, these are 0.7 and 0.5. The
	// divisor of the fade must equal `length`, or the rings end too early or too late.
	pose: (time, pose) => {
		const scale = 0.3 + time * 2;
		pose.bone("root", { scaleX: scale, scaleY: scale });
		pose.fade("rings", 1 - time / 0.4);
	},
};

/** It has a name of its own: a card doesn't show what only points. */
const pointingHand = drawing("pointingHand", 140, 140, () => markup(icon("backhand-index-pointing-up", 140)));

/** The nodes that are used again and again, by their names. */
export const prefabs: Record<string, NodeSpec> = {
	circle,
	light: thing("light", burst(180)),
	hand: thing("hand", pointingHand).anchor(0.4, 1),
	tap: new Thing("tap")
		.with(Skeleton, { data: effect("tap", { rings: tapRings(110) }, { animation: spreading }) })
		.with(tap),
	errorTime: new Thing("errorTime")
		.tinted(0xff5240)
		.with(Label, { text: "-5s", size: 56, outline: { color: 0xffffff, width: 8 } })
		.with(errorTime, { label: ref("", Label) }),
};
