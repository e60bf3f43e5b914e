import { Level4264 } from "../../game/subLevelCode4/Level4264";
import {
	breathe,
	eat,
	hop,
	motion,
	posing,
	shake,
	shock,
	sleep,
	still,
	sulk,
	swing,
	talk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { disc, drawing, line, picture, shape } from "../kit/shapes";
import { SCREEN, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { bed, cord, lamp, painting, windowFrame } from "../kit/things";
import { backScratcher } from "../kit/things/backScratcher";
import { pocketWatch } from "../kit/things/pocketWatch";
import { pillowEdge, quilt } from "../kit/things/quilt";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { area, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4264, () => {
	/** A wad of paper in each ear. */
	const earplugs = picture(
		"earplugs",
		200,
		40,
		() => disc(20, 20, 19, "#ffffff") + disc(180, 20, 19, "#ffffff"),
	);

	const hanging = { style: "hanging", height: 170 } as const;

	/** It asks to be pulled. */
	const pull = picture(
		{ name: "cord of the lamp", flies: true },
		44,
		116,
		() => line("M22 0V78", "#f3e6c8", 5) + shape("M14 74H30L36 104Q22 116 8 104z", "#f0464d"),
	);
	/** It comes out of his mouth and fills the room. */
	const thunder = drawing(
		"snoring",
		420,
		230,
		() =>
			shape(
				"M6 224L70 150L52 134L120 116L112 74L170 92L186 30L232 72L276 6L300 60L370 10L360 70L416 84L372 122L404 168L336 164L318 210L262 176L214 214L184 178L120 206L108 178z",
				"#4d6fd0",
			) +
			shape(
				"M34 202L84 158L76 146L136 128L132 94L176 108L196 54L236 90L274 34L296 80L348 40L342 86L386 94L350 122L372 148L328 146L310 184L264 156L216 190L188 158L126 184L112 164z",
				"#7f9ff0",
			),
	);
	/** With his mouth wide open. */
	const snores = motion(3, { face: "asleep" }, (share, _, length) => ({
		squash: 0.02 * swing(share, length, 3),
		talking: true,
	}));
	/** His head sinks into it. */
	/** With every breath the whole belly comes up. */
	const rises = motion(3, {}, (share, _, length) => ({ squash: -0.03 - 0.03 * swing(share, length, 3) }));
	const suffers = posing(
		{ lean: -3, head: -5, handL: [74, 192], handR: [74, 192], legL: -6 },
		{ face: "straining" },
	);

	return {
		row: {
			configId: 4264,
			levelName: "呼噜大王",
			title: "他的呼噜像打雷！\n用八个办法治他，别让他爬起来",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4264, {
			place: bedroom({ time: "night", only: [], ownLamp: true }),
			things: (acts) => [
				thing(
					"",
					shining(windowFrame({ width: 210, height: 220, time: "night" }), { ...SCREEN, reach: 1150 }),
				).at(-78, 300),
				animal("gou", "dog-face", { size: 150, shadow: false }, { idle: talk() }).at(-78, 204).hidden(),
				moving("hua", painting({ motif: "heart" }), { idle: shake({ length: 0.9 }), hangs: still() }).at(
					-276,
					270,
				),
				thing("", cord()).at(95, 837),
				moving("deng", lamp({ ...hanging, on: false }), {
					idle2: still({ shows: lamp(hanging) }),
				}).at(95, 420),
				thing("pull", pull).at(126, 378),
				thing("chuang", bed({ width: 520, height: 260 }))
					.at(-62, -108)
					.scaled(1.17),
				person(
					"nan",
					"man-beard",
					{ clothes: "tunic", top: "sky", pose: "lies", face: "asleep", legs: false, shadow: false },
					{
						...acts("nan"),
						idle: snores,
						"4264_13": breathe({ face: "shocked" }),
					},
				)
					.at(-62, -125)
					.scaled(1.03),
				thing("pillow edge", pillowEdge()).at(-228, -126).scaled(1.17),
				area("pillow", -262, -96, 180, 100),
				moving("blanket", quilt(320, 224, "#6f9fe8"), { idle: rises })
					.at(64, -188)
					.scaled(1.17),
				animal("cat", "cat", { size: 110 }, { idle: sleep() }).at(118, 36).hidden(),
				moving("hu_lu", thunder, { idle: shake({ length: 0.9 }) })
					.at(44, 92)
					.turned(22)
					.scaled(0.74)
					.holding(
						// They rise to the ceiling.
						words("呼", 150, [180, 180], 0x8b93dd).at(126, 522).turned(-34),
						words("噜", 210, [240, 240], 0x8b93dd).at(73, 807).turned(-12),
						words("噜", 270, [300, 300], 0x8b93dd).at(303, 875).turned(-30),
						words("呼", 62, [90, 90], 0xffffff).at(-118, 62).turned(4),
						words("噜", 92, [120, 120], 0xffffff).at(-22, 96).turned(-14),
						words("噜", 124, [160, 150], 0xffffff).at(106, 134).turned(0),
					),
				person(
					"nv",
					"woman-curly-hair",
					{ clothes: "tunic", top: "pink" },
					{
						...acts("nv"),
						idle: suffers,
						"4264_10": hop({ face: "cross" }),
						"4264_13": shock(),
					},
				)
					.at(250, -272)
					.scaled(1.04),
			],
			tray: { columns: 5 },
			speaker: "nv",
			items: {
				guantou: {
					look: "canned-food",
					lands: { at: [-57, 89], size: 57, on: "nan", part: "head" },
					plays: breathe({ face: "happy" }),
					hint: "罐头给床上的他，塞住嘴",
					says: "塞个罐头……他嚼着打呼噜，带回声了！",
				},
				zhen: {
					look: "sewing-needle",
					lands: { at: [-106, 90], size: 70, on: "nan", part: "head" },
					plays: breathe({ face: "content" }),
					hint: "针给床上的他，扎一扎鼻子",
					says: "扎一针……他说：左边也来一针。",
				},
				xiezi: {
					look: "running-shoe",
					lands: { at: [-286, -40], size: 84 },
					plays: breathe({ face: "sick" }),
					hint: "运动鞋给床上的他，熏一熏",
					says: "他的鞋！……他说梦话：好香的鱼。",
				},
				huaibiao: {
					look: pocketWatch(),
					lands: { at: [-36, 132], size: 84, on: "blanket" },
					plays: breathe({ face: "dazed" }),
					hint: "怀表给床上的他，晃一晃",
					says: "看着表……他闭着眼，看得见吗？我先困了。",
				},
				deng: {
					by: "tap",
					onto: ["deng", "pull"],
					plays: breathe({ face: "cross" }),
					hint: "点一下吊灯的红拉绳，开灯照他",
					says: "开灯！……他以为天亮，说“再睡五分钟”。",
				},
				juanzhi: {
					look: "roll-of-paper",
					lands: { look: earplugs, at: [-12, 326], size: 210, on: "nv", part: "head" },
					onto: "nv",
					plays: sulk({ face: "tired" }),
					hint: "卷纸给捂耳朵的她，塞住耳朵",
					says: "塞住耳朵！\n床还在抖。",
				},
				limao: {
					look: "cat",
					plays: breathe({ face: "content" }),
					hint: "猫给床上的他，压一压",
					says: "猫也睡了！现在是二重唱。",
				},
				yijiao: {
					look: "foot",
					plays: breathe({ face: "calm" }),
					hint: "那只脚拖给床上的他，踢一下",
					says: "轻轻一脚……他换了个调！",
				},
				yangyangnao: {
					look: backScratcher,
					onto: "nan",
					plays: (held) => eat({ ...held, face: "angry", sound: null }),
					says: [["nan", "醒了醒了！……谁来听我唱首歌？"]],
				},
				fancai: {
					look: "curry-rice",
					plays: shock({ face: "loving", thing: icon("curry-rice", 110) }),
				},
				nan: { by: "tap" },
				hu_lu: { by: "tap" },
				blanket: { by: "tap" },
				pillow: { by: "tap" },
			},
			voices: { nan: "man", nv: "woman", gou: "boy" },
			lines: {
				1: effect("snore", "4264_snore"),
				2: ["nv", "隔壁的狗，昨天都搬家了……"],
				12: ["nv", "他怎么没声了？！喂！醒醒！醒醒！"],
				13: effect("clock", "4264_watch"),
				14: effect("meow", "4264_cat"),
				15: effect("eat", "4264_eat"),
				16: effect("tear", "4264_paper"),
				18: ["nan", "怎么了？地震了？！"],
				19: ["gou", "不打了？那我搬回来啦。"],
				21: ["nv", "打呼噜的不是我，是他！"],
				22: ["nv", "别给我，给床上那位！"],
				23: ["nv", "痒痒挠？一挠他就醒，醒了要唱到天亮！"],
				24: ["nv", "饭菜？他闻着味就会爬起来！"],
				25: ["nv", "推他翻身？推不动！……更响了。"],
				26: ["nv", "捂不住！它从指缝里钻出来！"],
				27: ["nv", "堵他？嫌吵的又不是他！"],
				29: ["nv", "蒙上被子？……听，变低音炮了！"],
				30: ["nv", "抽枕头？脑袋一低，更响！"],
				28: ["nv", "还有什么没试？黑乎乎的，看不见……"],
			},
		}),
	};
});
