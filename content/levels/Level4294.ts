import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { Level4294 } from "../../game/subLevelCode4/Level4294";
import { cheer, portrait, posing, shake, shock } from "../kit/figures";
import { across } from "../kit/gradients";
import { icon } from "../kit/icons";
import { bulb, onCord } from "../kit/onCord";
import { cafe } from "../kit/places";
import { box, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining, softLight } from "../kit/shining";
import { effect } from "../kit/sounds";
import { crack, door } from "../kit/things";
import { worn } from "../kit/worn";
import { level } from "../level";
import { animal, moving, person } from "../scene/people";
import { exchanged, improves, spotScene } from "../scene/spotScene";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4294, () => {
	const roof = picture(
		"old roof",
		900,
		480,
		() =>
			box(0, 0, 900, 468, "#8b5a3c") +
			times(10, (i) => line(`M${i * 94 + 84} 0L${i * 94 + 4} 464`, "#6f4429", 7)) +
			box(0, 236, 900, 26, "#6f4429") +
			box(0, 236, 900, 8, "#9a6a48") +
			disc(600, 176, 62, "#5d3822") +
			disc(600, 176, 50, "#a9dcf5") +
			oval(588, 196, 30, 11, "#ffffff") +
			line("M600 126V226M550 176H650", "#5d3822", 8) +
			box(0, 460, 900, 20, "#5d3822"),
	);
	const leak = picture(
		{ name: "hole in the roof", flat: true },
		130,
		110,
		() =>
			shape("M6 46L30 18L52 26L76 4L98 24L126 40L104 66L112 88L72 80L48 104L38 76z", "#4a2c1b") +
			shape("M22 46L36 28L56 36L76 18L94 34L110 44L92 62L98 76L70 70L52 88L46 66z", "#9bdcff"),
	);

	/** It comes through the crack. */
	const draught = picture({ name: "wind through the crack", flies: true }, 190, 110, () =>
		line("M4 30H110Q142 30 140 12Q132 -2 118 10M14 56H156Q186 58 182 80Q170 96 156 82M2 82H86", "#bfe0ff", 8),
	);
	/** What falls through the hole in the roof. */
	const warmth = softLight("sunlight on the two", 800, 600, "#ffdf9e", 0.95);
	/** The sun comes in by the hole. */
	const beam = picture("sunbeam from the roof", 560, 760, () =>
		across(
			[
				[0, "#fff1b8", 0.85],
				[1, "#fff1b8", 0.15],
			],
			(fill) => shape("M20 0H120L560 700Q400 770 210 740z", fill),
		),
	);
	/** The floor reaches far back. */
	const floor = picture(
		"wide floor",
		900,
		760,
		() =>
			box(0, 0, 900, 760, "#b98a64") +
			box(0, 0, 900, 12, "#9c7250") +
			// Its boards run away from whoever looks.
			times(15, (i) => line(`M${450 + (i - 7) * 82} 12L${450 + (i - 7) * 236} 760`, "#9c7250", 5)) +
			line("M286 84H382M510 150H628M96 190H232M670 92H790M330 300H440", "#9c7250", 5),
	);

	const ENTRANCE = { width: 170, height: 290, color: "#7a5a8c" } as const;
	const nail = picture(
		"nail over the door",
		150,
		64,
		() =>
			// The plate that hung there has left a pale place, and a splinter on its nail.
			box(8, 8, 134, 48, "#d8c3a4", 5) +
			shape("M92 10L136 18L130 42L118 32L108 44L100 30L88 32z", "#8a5427") +
			disc(118, 22, 5, "#4a3a30") +
			disc(28, 22, 5, "#4a3a30"),
	);
	const nameplate = picture(
		"nameplate",
		170,
		76,
		() => box(0, 0, 170, 76, "#8a5427", 14) + box(8, 8, 154, 58, "#ffe3a8", 10),
	);

	/** Who has heard of it, from the door on. */
	const QUEUE = ["dog", "poodle", "cat", "dog", "black-cat", "poodle", "goose"] as const;

	/** He has slept on it. */
	const PAPER = picture(
		"newspaper on the floor",
		210,
		100,
		() =>
			// It lies as the boards run.
			shape("M70 12H208L172 92H2z", "#b9a99a") +
			shape("M70 6H208L172 86H2z", "#efeae0") +
			line("M80 20H130M66 32H120M52 44H108M150 20H194M142 32H188M134 44H182", "#a79f94", 5) +
			hang(icon("paw-prints", 40), 66, 66) +
			hang(icon("paw-prints", 34), 138, 66),
	);

	/** He has sat on it. */
	const BOX = picture(
		"squashed box",
		190,
		110,
		() =>
			shape("M14 34Q95 72 176 34L184 104H6z", "#c98f52") +
			shape("M14 34Q95 72 176 34L150 14Q95 34 40 14z", "#8a5b33") +
			shape("M14 34L40 14L10 4L0 26zM176 34L150 14L180 4L190 26z", "#dba768"),
	);

	/** The two of them. */
	const FAMILY = picture(
		{ name: "family portrait", tells: true },
		150,
		130,
		() =>
			box(0, 0, 150, 130, "#b5713f", 10) +
			box(12, 12, 126, 106, "#bfe6ff", 4) +
			hang(portrait("girl", 84), 50, 74) +
			hang(icon("dog-face", 66), 102, 84),
	);

	/** Her own room, all of it. */
	const presents = posing(
		{ lean: -7, head: -8, crouch: 50, handL: [92, 96], handR: [162, 112] },
		{ face: "happy", carries: true },
	);

	/** It sits at his neck, well before the middle of him. */
	const bowTie = picture("bow tie of a dog", 290, 110, () => hang(icon("ribbon", 76), 40, 38));

	return {
		row: {
			configId: 4294,
			levelName: "流浪狗的新家",
			title: "小狗有家啦！可这个家有点破，修12处",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [-10, -40], width: 620 },
		...spotScene(Level4294, {
			place: cafe({ ownLamp: true, only: [], wall: "#f2d3a2", floor: "#c99a6c" }),
			things: [
				thing("", roof).at(0, 680),
				// Others have found a home here, too.
				thing("", icon("nest-with-eggs", 150)).at(-96, 728).with(TallOnly),
				thing("", icon("bird", 110)).at(-216, 716).with(TallOnly),
				thing("", floor).at(0, -325),
				twoLooks("men", door(ENTRANCE), door({ ...ENTRANCE, open: true })).at(268, 195),
				improves("pai_zi", nail, nameplate).at(268, 362),
				words("元宝的家", 34, [144, 50], 0x6b3d1c, "ming").at(268, 400).hidden(),
				// The sky looks in.
				improves("wu_ding", leak, icon("umbrella", 120)).at(-270, 430),
				moving("feng", draught, { idle: shake({ length: 0.5 }) })
					.at(-148, 196)
					.turned(-6),
				improves("chuang", crack({ width: 130, height: 130 }), FAMILY).at(-292, 150),
				improves(
					"deng",
					onCord(worn(bulb, "broken"), 150),
					shining(onCord(bulb, 150), { ...LAMPLIGHT, reach: 900 }),
				).at(30, 296),
				exchanged("cangyin", "fly", "butterfly", 96, 268, 80),
				improves("bei_zi", PAPER, icon("bed", 200)).at(-258, -22),
				improves("zhihe", BOX, icon("couch-and-lamp", 190)).at(124, 36),
				group(
					"dui",
					QUEUE.map((look, i) => {
						// The last one is still in the door.
						if (!i) return thing("", icon(look, 120)).at(268, 104);
						const size = [150, 180, 210][i % 3];
						return thing("", icon(look, size)).at(388 - i * 110, size * 0.72 - 564);
					}),
				).hidden(),
				exchanged("laji", "banana", "potted-plant", -315, -128, 110),
				improves("tong", icon("bucket", 144), icon("bathtub", 200)).at(296, -108),
				exchanged("laoshu", "rat", "teddy-bear", -300, -262, 116),
				exchanged("wan", "bowl-with-spoon", "meat-on-bone", 322, -266, 92),
				thing("", warmth).at(10, -70),
				thing("beam", beam).at(-58, 60),
				animal(
					"gou",
					"dog",
					{ size: 370 },
					{ idle: posing({ tilt: 5, squash: -0.03 }, { watches: "up left" }), idle2: cheer() },
					{ ribbon: { wears: bowTie } },
				).at(176, -228),
				person(
					"nv",
					"girl",
					{ clothes: "overalls", top: "mint", build: "small", pose: "kneels" },
					{ idle: presents, stares: shock() },
				)
					.at(-140, -216)
					.scaled(1.5)
					// She kneels.
					.size(190, 240),
			],
			// Larger, she would hide his face.
			isFixed: true,
			tray: { columns: 6 },
			speaker: "nv",
			spots: {
				1: {
					look: FAMILY,
					onto: "chuang",
					hint: "墙上漏风",
					says: "挂张全家福！一个都不少。",
				},
				2: {
					look: "umbrella",
					onto: "wu_ding",
					hint: "屋顶有个洞",
					says: "屋顶插把伞！晴天一收，就是天窗。",
				},
				3: {
					look: "light-bulb",
					onto: "deng",
					hint: "灯泡碎了，晚上怎么办？",
					says: "装个灯！它先跟自己的影子吵了一架。",
				},
				4: {
					look: "bed",
					onto: ["bei_zi", "gou", "zhihe"],
					hint: "报纸盖不暖",
					says: "真正的床！它绕了七圈才躺下。",
				},
				5: { look: "bathtub", onto: ["tong", "gou"], hint: "该洗澡了", says: "洗澡！……我比它湿。" },
				6: { look: "potted-plant", onto: "laji", hint: "地上有香蕉皮", says: "垃圾换成花！它已经浇过了。" },
				7: {
					look: "meat-on-bone",
					onto: ["wan", "gou"],
					hint: "碗是空的",
					says: "开饭！它说先留着，晚上埋。",
				},
				8: {
					look: "butterfly",
					onto: "cangyin",
					hint: "嗡嗡嗡的，换一位好看的",
					says: "苍蝇走了，蝴蝶来了！",
				},
				9: {
					look: "teddy-bear",
					onto: ["laoshu", "gou"],
					hint: "室友太吵，换一个",
					says: "小熊陪你！老鼠先生搬家了。",
				},
				10: {
					look: "couch-and-lamp",
					onto: ["zhihe", "gou", "bei_zi"],
					hint: "纸箱子坐塌了",
					says: "沙发！只许坐，不许……它在啃了。",
				},
				11: { look: "ribbon", onto: "gou", hint: "主角也打扮一下", says: "戴上领结，你有名字了：元宝！" },
				12: { look: "placard", onto: "pai_zi", hint: "门上空着一块", says: "门牌写好：“元宝的家”！" },
			},
			voices: { nv: "girl" },
			lines: {
				1: ["nv", "从今天起，你不用流浪了！"],
				14: ["nv", "好了！喜欢吗？"],
				15: effect("wind", "4294_wind"),
				16: ["nv", "四只狗，两只猫，一只鹅……鹅说它也是狗。"],
			},
		}),
	};
});
