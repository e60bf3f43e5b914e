import { Level5016 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { snowLand } from "../kit/places";
import { disc, line, type Markup, oval, picture, shape } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { scarf } from "../kit/things/scarf";
import { turned } from "../kit/turned";
import { level } from "../level";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { moving } from "../scene/people";

export default level(Level5016, () => {
	/** What he looks like without his things, and the face that he makes. */
	const snowman = (name: string, face: () => Markup) =>
		picture(`${name} snowman`, 260, 290, () =>
			[
				oval(130, 280, 110, 10, "#c9dbe8"),
				disc(130, 196, 88, "#dbe8f2"),
				disc(126, 190, 84, "#ffffff"),
				disc(130, 76, 64, "#dbe8f2"),
				disc(127, 72, 61, "#ffffff"),
				// They stick in the snow.
				line("M62 132L14 84M194 132L246 84M14 84l-8 -16M246 84l8 -16", "#8a6a52", 8),
				// His middle button is another one.
				disc(128, 168, 9, "#3a3340"),
				disc(128, 256, 9, "#3a3340"),
				face(),
			].join(""),
		);
	/** He wakes up while they are at it. */
	const awake = unlit(
		snowman(
			"startled",
			() =>
				[100, 156]
					.map((x) => disc(x, 53, 24, "#b4cadb") + disc(x, 52, 21, "#ffffff") + disc(x, 54, 7, "#3a3340"))
					.join("") +
				line("M92 25Q100 16 112 18M144 18Q154 16 164 25", "#3a3340", 7) +
				oval(129, 110, 25, 22, "#3a3340") +
				oval(129, 122, 14, 8, "#f2607d"),
		),
	);

	/** Its leaves are in the snow of his head. */
	const nose = picture("carrot nose", 66, 26, () =>
		[
			shape("M64 2Q70 13 64 24Q40 25 0 15Q38 2 64 2z", "#ff8a2c"),
			line("M44 5l2 8M28 20l-2 -7", "#d9651a", 3),
		].join(""),
	);

	/** What a snowman holds things with: it lies over them. */
	const twigs = picture("twigs", 60, 50, () =>
		line("M4 10Q24 6 40 18M2 24Q22 18 42 26M10 40Q26 34 44 32M40 18L56 36", "#8a6a52", 7),
	);
	const upright = turned(icon("broom", 260), -45, 120, 290);

	return {
		row: {
			configId: 5016,
			levelName: "雪人失窃案",
			title: "一觉醒来，雪人的东西去哪儿了？\n找出12处不同",
			time: 120,
			tipType: "D",
		},
		card: { at: [-90, -160], width: 500 },
		...pairScene(Level5016, {
			place: snowLand({ width: 1100, only: ["trees"], time: "dusk" }),
			ground: snowLand({ only: [], time: "dusk" }),
			floor: 0.56,
			lastWord: ["snowman", "帽子送你们，鼻子得还我！", "man"],
			alsoSeen: "grandma",
			things: [
				moving("snowman", awake, { cheers: breathe() }).at(0, -194).scaled(1.14),
				differs("帽子没了", "top-hat", null, 0, 151, 125),
				differs("鼻子没了", nose, null, -25, 42, 75),
				differs("围巾没了", scarf(), null, 2, -56, 148),
				differs("扣子没了", "cookie", null, -2, -106, 52),
				{ ...differs("手套没了", "gloves", null, -123, 69, 96, 24), ringed: { x: -26, y: 8, size: 60 } },
				differs("扫帚没了", "broom", null, 139, 78, 171, -135),
				put(twigs, 123, 49, 50),
				somebody(
					"grandma",
					"old-woman",
					-272,
					-190,
					{ face: "friendly", top: "red", clothes: "tunic" },
					// First they come on tiptoe, then it was nobody.
					posing(
						{ handL: [60, 40], handR: [138, 160], lean: -5, head: -5 },
						{ watches: "right", mouth: "grin" },
					),
					{
						奶奶扫雪: [
							"hand",
							{
								holds: upright,
								face: "shy",
								does: posing({ handL: [60, 40], handR: [99, 100], lean: 5, head: 8 }),
							},
							"broom",
						],
					},
					1.42,
				),
				put("penguin", -102, -164, 104),
				differs("企鹅戴帽", null, "top-hat", -102, -100, 66),
				put("rabbit", 134, -176, 96),
				differs("兔子啃了", null, "carrot", 88, -190, 54),
				put("deer", 176, -84, 124),
				differs("小鹿围巾", null, scarf(), 158, -97, 46),
				somebody(
					"boy",
					"boy",
					278,
					-176,
					{ face: "friendly", build: "small", top: "orange", clothes: "tunic" },
					posing(
						{ handL: [130, 150], handR: [80, 130], lean: 12, head: 4 },
						{ watches: "left", mouth: "grin" },
					),
					{
						手套当帽: [
							"hat",
							{
								hat: icon("gloves", 150),
								face: "shy",
								does: posing({ handL: [40, 40], handR: [40, 40], lean: -4, head: -8 }),
							},
							"gloves",
						],
					},
					1.42,
				),
				put("chipmunk", 8, -206, 84),
				differs("偷吃扣子", null, "cookie", -36, -216, 46),
			],
		}),
	};
});
