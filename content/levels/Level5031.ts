/*
 * Builds a spot-the-difference puzzle about a garden in which grandpa has trimmed far too much,
 * with twelve changes between two pictures. The changes replace an object by a barer or shorter
 * one at the same place and size, or alter the head or the hand of a person. Grandpa himself, the
 * scissors and the leaves are the same in both pictures. Leaves are scattered by arithmetic on
 * their index instead of by chance, so both pictures get the same ones and no false difference
 * appears.
 */
import { Level5031 } from "../../game/subLevelCode5/clickFindLevels";
import { cry, posing, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { houseFront } from "../kit/places";
import { at, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { house, tree } from "../kit/things";
import { level } from "../level";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

export default level(Level5031, () => {
	// The likeness has the same 300 by 420 as this tree, so the swap keeps its place and size.
	// Change both sizes together.
	const round = tree({ width: 300, height: 420 });
	/** Bald on top, with a tuft at each side: he has cut the tree like himself. */
	const likeness = picture({ name: "portrait of grandpa cut from a tree", tells: true }, 300, 420, () => {
		const [leaf, deep, eye] = ["#8ccb5e", "#3f8a45", "#2c5a34"];
		// The discs are 40 and 44 apart and at least 32 in radius, so they merge into one tuft
		// from 84 to 234. The calls with 44 and 256 lie 106 to either side of the middle at 150.
		const tuft = (x: number) => disc(x, 118, 34, deep) + disc(x, 158, 40, deep) + disc(x, 202, 32, deep);
		// The order builds the head: the crown covers the top of the trunk and the inner halves of
		// the tufts, and the features come last to lie on it.
		return (
			shape("M134 250H166L180 420H120z", "#9a6a42") +
			tuft(44) +
			tuft(256) +
			shape("M52 150Q46 30 150 26Q254 30 248 150Q252 292 150 296Q48 292 52 150z", leaf) +
			line("M112 66Q150 54 188 66M120 88Q150 78 180 88", "#6aa848", 7) +
			line("M78 132Q100 112 124 130M176 130Q200 112 222 132", deep, 17) +
			disc(104, 164, 13, eye) +
			disc(196, 164, 13, eye) +
			disc(150, 194, 24, "#a9dc78") +
			line("M98 232Q150 280 202 232", eye, 12)
		);
	});
	/** It stands where the fir stood, and is no thicker than that one was. */
	const stump = picture("stump", 120, 120, () => hang(icon("wood", 62), 60, 86));

	/** All that he has cut off so far. */
	const clippings = picture("clippings", 330, 60, () =>
		times(30, (i) =>
			at(
				14 + ((i * 97) % 300),
				10 + ((i * 37) % 42),
				oval(0, 0, 11, 5, ["#5f9f3f", "#8cc152", "#3f7f3a"][i % 3]),
				1,
				(i * 53) % 180,
			),
		),
	);
	/** They fly about where he cuts. */
	const flying = picture("flying leaves", 300, 260, () =>
		times(22, (i) => {
			// A step of 2.4 radians is about 137.5 degrees, so neighbours in the count land far
			// apart. The distance runs from 46 upwards, which keeps the middle free, where he
			// cuts.
			const [turn, far] = [i * 2.4, 46 + ((i * 37) % 84)];
			// For i = 1 the distance is 83, which puts the leaf at about 83, 186; the factor 1.1
			// makes the swarm wider than high. The tilt is in degrees, unlike the angle above, and
			// stops short of 180 because an oval looks the same after half a turn.
			return at(
				150 + Math.cos(turn) * far * 1.1,
				130 + Math.sin(turn) * far,
				oval(0, 0, 12, 6, ["#4f9f3f", "#a6dc5c", "#2f7f3a"][i % 3]),
				1,
				(i * 53) % 180,
			);
		}),
	);
	/** He needs both hands for them. */
	const shears = picture("giant scissors", 300, 300, () => hang(icon("scissors", 300), 150, 150));
	/** Between two poles, the second one behind the tree. */
	const clothesline = picture(
		"clothesline",
		250,
		260,
		() => line("M6 6V254M244 18V254", "#9a6a42", 10) + line("M6 12Q130 46 246 24", "#fff6e4", 5),
	);

	// Grandpa's empty set of changes is on purpose part of the count: the boy has two, grandma one
	// and the loose things nine, which makes the twelve of the title.
	return {
		row: {
			configId: 5031,
			orderId: 9907,
			levelName: "爷爷的新剪刀",
			title: "爷爷买了把新剪刀，花园怎么了？\n找出12处不同",
			time: 120,
			tipType: "D",
			lists: ["主编推荐"],
		},
		card: { at: [10, -150], width: 440 },
		...pairScene(Level5031, {
			place: houseFront({ width: 870, only: ["fence"] }),
			ground: houseFront({ only: [] }),
			floor: 0.5,
			lastWord: ["grandpa", "还有谁要剪？免费！", "oldMan"],
			endings: { grandma: shock(), boy: cry() },
			alsoSeen: "grandma",
			things: [
				put(house({ width: 330, height: 230 }), -226, 60, 250),
				differs("孔雀变鸡", "peacock", "rooster", -268, 158, 84),
				differs("松树剩桩", "evergreen-tree", stump, -318, 8, 140),
				put(clothesline, 10, 76, 250),
				differs("短袖变背心", "t-shirt", "running-shirt", -48, 152, 80),
				differs("长裤变短裤", "jeans", "shorts", 28, 142, 80),
				differs("剪成自己", round, likeness, 130, 0, 252),
				somebody(
					"grandma",
					"old-woman",
					292,
					-190,
					{ top: "purple", clothes: "tunic", face: "shocked" },
					posing(
						{ handL: [70, 190], handR: [70, 190], lean: -5 },
						{ watches: "left", face: "shocked", carries: true },
					),
					{
						奶奶短发: ["face", { head: "older-person" }, "older-person"],
					},
					1.2,
				),
				somebody(
					"grandpa",
					"old-man",
					-206,
					-262,
					{ top: "red", clothes: "tunic" },
					posing(
						{ handL: [-146, 118], handR: [128, 150], lean: -7, head: 2 },
						{ face: "happy", watches: "right", carries: true },
					),
					{},
					1.42,
				),
				put(shears, 14, 10, 250, 92),
				put(flying, 92, 30, 300),
				put(clippings, 90, -190, 330),
				differs("仙人掌没刺", "cactus", "cucumber", -326, -160, 118),
				differs("羊没毛了", "ewe", "goat", -56, -174, 138),
				somebody(
					"boy",
					"boy",
					92,
					-262,
					{ face: "scared", build: "small", top: "blue", holds: icon("hedgehog", 130) },
					posing({ handL: [60, 236], handR: [96, 40] }, { watches: "up left", carries: true }),
					{
						剃了光头: ["face", { head: "baby" }, "baby"],
						刺猬没刺: ["hand", { holds: icon("mouse", 130) }, "mouse"],
					},
					1.16,
				),
				differs("狗做造型", "dog", "poodle", 226, -180, 112),
				differs("花剪没了", "sunflower", "seedling", 332, -160, 112),
			],
		}),
	};
});
