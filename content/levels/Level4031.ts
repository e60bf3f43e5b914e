import type { Picture } from "../../engine";
import { Level4031 } from "../../game/subLevelCode4/Level4031";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import { comeIn, portrait, posing, rage, runOff, shake } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { houseFront } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { house } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { moving, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { twoLooks } from "../scene/stage";
import { tell } from "../scene/steps";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";
import { accepts, draggable } from "../scene/toolkit";

/** Where the cards are seen. */
const SCREEN_AT = [238, 398] as const;

const identity = (name: string, photo: Picture, mark: Picture) =>
	thing(
		`shenfen_${name}`,
		picture(
			`card of ${name}`,
			330,
			210,
			() =>
				box(0, 0, 330, 210, "#5a86b8", 16) +
				box(5, 5, 320, 200, "#eaf4fb", 13) +
				box(18, 36, 130, 146, "#c9e2f2", 8) +
				hang(photo, 83, 108) +
				line("M170 54H300M170 84H270", "#8fa9c2", 11) +
				hang(mark, 232, 146),
		),
	)
		.at(...SCREEN_AT)
		.scaled(0.74)
		.hidden();
/** Shows the card of whoever stands at the gate; it stands on the guard's booth. */
const display = picture(
	"display on the booth",
	270,
	210,
	() =>
		box(48, 170, 20, 40, "#5f7f9f") +
		box(202, 170, 20, 40, "#5f7f9f") +
		box(0, 0, 270, 182, "#3f6490", 16) +
		box(10, 10, 250, 162, "#24405f", 9) +
		disc(135, 70, 27, "#3f6490") +
		shape("M86 156Q88 106 135 106T184 156z", "#3f6490"),
);
/** What a guard needs on his counter. */
const mug = picture(
	"mug for pens",
	62,
	56,
	() =>
		box(50, 12, 22, 30, "#4f7fb0", 9) +
		box(56, 19, 9, 16, "#dfeef6", 4) +
		box(0, 0, 58, 56, "#5f93c8", 7) +
		box(0, 0, 58, 9, "#2f5f8f", 4),
);
const tag = picture(
	"price tag",
	60,
	80,
	() =>
		line("M30 0V24", "#ffffff", 4) +
		shape("M8 36L30 18L52 36V76H8z", "#ffcf4a") +
		line("M18 50H42M18 62H36", "#a8661f", 5),
);
const longHair = picture("long hair", 250, 210, () =>
	shape("M22 208Q-6 30 125 16T228 208H182Q196 96 170 70Q120 84 78 70Q54 96 68 208z", "#3a2a2a"),
);
/** With a counter before its window, where the scissors lie. */
const guardHouse = picture(
	"guard house",
	240,
	500,
	() =>
		box(14, 30, 212, 470, "#eef3f6", 8) +
		box(0, 0, 240, 44, "#5a86b8", 10) +
		box(34, 84, 172, 156, "#5a86b8", 8) +
		box(42, 92, 156, 148, "#a9dcf2", 4) +
		box(8, 240, 224, 24, "#8fa9c2", 6) +
		box(14, 330, 212, 16, "#5a86b8") +
		hang(icon("shield", 80), 120, 410),
);
const post = (x: number) => box(x, 60, 34, 150, "#5a86b8", 6) + box(x - 6, 200, 46, 16, "#3f6490", 5);
const stripes = () =>
	box(0, 0, 440, 30, "#ffffff", 10) + times(5, (i) => box(20 + i * 84, 0, 46, 30, "#f0464d"));
const boom = (isUp: boolean) =>
	picture(`barrier ${isUp}`, 500, 520, () =>
		at(0, 300, post(10) + post(450) + (isUp ? at(480, 60, stripes(), 0.8, -97) : at(24, 84, stripes()))),
	);
const visits = { come: comeIn({ length: 1 }), go_out: runOff({ length: 1 }) };
const laptop = icon("laptop", 84);

/** Held like a flag: lunch! */
const CHOPSTICKS = byHandle(icon("chopsticks", 130), -0.13, 0.4);
/** Left behind for the deputy. */
const cap = picture(
	"cap of a guard",
	130,
	74,
	() =>
		shape("M8 30Q64 -18 122 30Q112 48 104 50H26Q14 46 8 30z", "#3f9be0") +
		box(26, 44, 78, 14, "#2b5f96", 4) +
		shape("M20 56Q65 48 110 56Q100 74 65 73T20 56z", "#26334d") +
		disc(65, 30, 9, "#ffcf4a"),
);

/** He has the cap, the badge and the whole gate to himself. */
const deputy = picture("dog asleep on duty", 370, 250, () => {
	const [fur, light, brown] = ["#e3a258", "#f7dcb2", "#a8642f"];
	return (
		line("M318 190Q368 178 352 128", brown, 24) +
		line("M318 188Q366 174 351 130", fur, 17) +
		shape("M120 240Q92 118 196 104Q312 92 338 168Q350 222 326 240z", fur) +
		shape("M180 240Q196 196 262 204Q250 228 262 240z", light) +
		oval(292, 196, 50, 42, "#ecb26c") +
		line("M250 178Q272 146 312 156", brown, 4) +
		box(240, 218, 92, 26, "#ecb26c", 13) +
		// Both paws lie before him, and his chin on them.
		box(34, 216, 150, 28, "#ecb26c", 14) +
		box(14, 208, 134, 32, light, 16) +
		line("M30 216V230M46 214V230", brown, 4) +
		line("M136 150Q176 190 150 216", "#d9404a", 15) +
		disc(160, 204, 14, "#ffcf4a") +
		oval(96, 150, 72, 62, fur) +
		oval(62, 178, 48, 32, light) +
		shape("M136 104Q190 116 186 184Q158 204 144 164z", brown) +
		oval(30, 162, 15, 11, "#3d2620") +
		line("M34 174Q44 192 66 188M78 140Q92 152 108 141", "#5a3526", 6) +
		shape("M46 190Q42 212 56 214Q68 210 66 188z", "#f5808c") +
		at(26, 74, markup(cap), 1.16, -9)
	);
});

export default level(Level4031, () => ({
	row: {
		configId: 4031,
		levelName: "身份证不像你",
		title: "照片和本人，怎么都不像？\n四位邻居，放行还是拦下",
		time: 180,
		tipType: "E",
	},
	...selectScene(Level4031, {
		place: houseFront({ only: ["path", "flowers"] }),
		things: () => [
			thing("", toned(house({ width: 420, height: 470 }), "#dfeedd", 0.3)).at(-120, 160),
			thing("", display).at(SCREEN_AT[0], SCREEN_AT[1] - 14),
			thing("", guardHouse).at(252, 30),
			identity("cheng_xu", portrait("man-curly-hair", 120), laptop),
			identity("xiao_mei", portrait("woman-curly-hair", 120), icon("bikini", 80)),
			identity("bo_shi", portrait("man-scientist", 130), icon("test-tube", 80)),
			identity("bao_an", portrait("baby", 130), icon("steaming-bowl", 80)),
			identity("nai_nai", portrait("old-woman", 120), icon("skateboard", 80)),
			nearer(
				person(
					"cheng_xu",
					"man-bald",
					{ clothes: "shirt", top: "blue", face: "tired", holds: icon("laptop", 150) },
					visits,
				)
					.at(-20, -225)
					.scaled(1.16)
					.hidden(),
				1.14,
			),
			accepts(
				nearer(
					person(
						"xiao_mei",
						"woman",
						{ clothes: "swimsuit", top: "pink", hat: overHead(combined(longHair, [tag, 96, -50])) },
						visits,
						{ bare: { hat: undefined, head: "man-beard", face: "shocked" } },
					)
						.at(-20, -225)
						.scaled(1.16)
						.hidden(),
					1.14,
				),
				"jian_dao",
				[tell(Level4031, "cut")],
				{ onlyOnce: false },
			),
			nearer(
				person(
					"bo_shi",
					"person-curly-hair",
					{
						clothes: "shirt",
						top: "white",
						face: "dazed",
						hat: icon("dashing-away", 130),
						holds: icon("test-tube", 140),
					},
					visits,
				)
					.at(-20, -225)
					.scaled(1.16)
					.hidden(),
				1.14,
			),
			nearer(
				person(
					"nai_nai",
					"old-woman",
					{ clothes: "sporty", top: "pink", hat: icon("sunglasses", 130), holds: icon("skateboard", 170) },
					visits,
				)
					.at(-20, -225)
					.scaled(1.16)
					.hidden(),
				1.14,
			),
			twoLooks("gate", boom(false), boom(true)).at(-96, 14),
			// Who really looks after the gate.
			moving("", deputy, { idle: shake({ length: 6 }) })
				.at(160, -512)
				.scaled(1.16),
			nearer(
				person(
					"bao_an",
					"man-police-officer",
					{ clothes: "uniform", top: "navy" },
					{
						...visits,
						idle: posing(
							{ handL: [112, 130], handR: [80, 60], lean: 10, head: -12, legL: -34, legR: 22 },
							{ thing: CHOPSTICKS, side: "left", watches: "down right", mouth: "grin" },
						),
						speak2: rage(),
					},
					{ fed: { holds: icon("steaming-bowl", 130) } },
				)
					.at(-168, -352)
					.scaled(1.36),
				1.14,
			),
			draggable(thing("jian_dao", icon("scissors", 84)).at(292, 106), "jian_dao", {
				drag: { isSuccessHide: true },
			}),
			thing("", mug).at(300, 66),
		],
		questions: [
			{
				asks: "我回家！照片？那是入职前拍的。",
				hint: "看看卡上的标记：他也抱着电脑",
				choices: [
					{ look: "check-mark-button", says: "谢谢！头发要是也能放行就好了。" },
					{ look: "cross-mark", says: "呜……连保安都不认识我的头顶！" },
				],
			},
			{
				asks: "人家是小美～来游泳，女士免费吧？",
				hint: "头发上怎么挂着价签？岗亭里有剪刀",
				choices: [
					{ look: "check-mark-button", says: "谢啦～（粗声）咳，谢啦！" },
					{ look: "cross-mark", says: "行行行，我买票还不行吗！" },
				],
			},
			{
				asks: "实验很成功！就是……炸了一点点。",
				hint: "头顶冒烟没关系，看手里的试管",
				choices: [
					{ look: "check-mark-button", says: "谢谢！离我远点，我还会响。" },
					{ look: "cross-mark", says: "这是科学的烟！你不懂！" },
				],
			},
			{
				asks: "哟！奶奶我退休了，刚学的滑板！",
				hint: "衣服变了，滑板可没变",
				choices: [
					{ look: "check-mark-button", says: "爱你哟！让开，我要起飞了！" },
					{ look: "cross-mark", says: "你小时候，尿布还是我洗的！" },
				],
			},
		],
		voices: { bao_an: "man", cheng_xu: "man", xiao_mei: "man", bo_shi: "man", nai_nai: "oldWoman" },
		lines: {
			1: ["bao_an", "我去吃碗面，你帮我看会儿门！"],
			14: ["bao_an", "我就吃了碗面，你放进来的是谁？！"],
			19: ["bao_an", "我就吃了碗面，你把谁关在门外了？！"],
			15: ["bao_an", "一个没错！……这证上是我？怎么不像？"],
			16: effect("cut", "4031_16"),
			17: ["xiao_mei", "我的假发！……新买的！"],
			18: ["xiao_mei", "没证据？那我自己钻进去啦～"],
		},
	}),
}));
