import { Level2003 } from "../../game/subLevelCode2/Level2003";
import { BEHIND, cheer, hit, keeping, laugh, posing, rage, runOff, shock, still } from "../kit/figures";
import { flat } from "../kit/flat";
import { lit } from "../kit/gradients";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	faint,
	hang,
	line,
	mirrored,
	oval,
	picture,
	shape,
	stand,
	type Title,
	times,
} from "../kit/shapes";
import { CANDLELIGHT, FIRELIGHT, softLight } from "../kit/shining";
import { bed, board, crack, door, painting, table, windowFrame } from "../kit/things";
import { vacuumCleaner } from "../kit/things/cleaners";
import { scarf } from "../kit/things/scarf";
import { worn } from "../kit/worn";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, moving, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { tokens } from "../scene/stage";
import { thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";
import { words } from "../scene/words";

export default level(Level2003, () => {
	const cracked = picture({ name: "cracked wall", flat: true }, 150, 170, () =>
		hang(crack({ width: 150, height: 170 }), 75, 85),
	);
	const award = picture(
		{ name: "award for the shot put", furnishes: true },
		112,
		98,
		() =>
			box(0, 0, 112, 98, "#e8b04a", 8) +
			box(6, 6, 100, 86, "#fff3d8", 5) +
			disc(56, 36, 19, "#5a6170") +
			disc(50, 30, 5, "#aab3c4"),
	);
	const openWindow = windowFrame({ width: 190, height: 210, time: "night", snow: true });
	const brokenWindow = picture(
		"broken window",
		190,
		210,
		() =>
			hang(openWindow, 95, 105) +
			line(
				"M62 84L22 34M66 72L74 20M84 80L88 40M52 96L18 92M56 112L20 150M70 118L76 176M86 104L90 128",
				"#f4fbff",
				3,
			) +
			shape("M62 84L66 72L76 78L88 76L84 92L90 104L74 108L70 120L58 110L48 98L58 94z", "#27305e"),
	);
	const laidTable = picture(
		"laid table",
		170,
		205,
		() =>
			stand(table({ width: 170, height: 130, cloth: "#ffd37a" }), 85, 205) +
			hang(icon("pot-of-food", 95), 85, 45),
	);
	const firePan = (title: Title, inside: IconName) =>
		picture(
			title,
			140,
			150,
			() =>
				line("M34 128L24 148M106 128L116 148", "#4b5260", 10) +
				hang(icon(inside, 104), 70, 56) +
				shape("M4 92H136Q128 136 96 136H44Q12 136 4 92z", "#7d8797") +
				box(0, 86, 140, 14, "#a3adba", 7),
		);
	/** Its flame burns low behind sooty glass. */
	const oilLamp = picture(
		{ name: "oil lamp", shines: CANDLELIGHT },
		110,
		150,
		() =>
			shape("M20 148Q22 128 40 124H70Q88 128 90 148z", "#b9772f") +
			shape("M26 126Q14 96 40 92H70Q96 96 84 126z", "#e0a24a") +
			box(36, 82, 38, 14, "#8a5524", 4) +
			disc(84, 90, 7, "#8a5524") +
			shape("M40 84Q16 50 40 24L42 4H68L70 24Q94 50 70 84z", "#fff0c4") +
			shape("M55 28Q74 54 66 70Q55 82 44 70Q38 54 55 28z", "#ff9a2e") +
			shape("M55 48Q64 60 60 70Q55 76 50 70Q46 62 55 48z", "#fff3b0") +
			line("M42 6H68", "#8a7a68", 6) +
			line("M34 50Q34 38 41 30", "#ffffff", 5),
	);
	/** Of yesterday's fire there is one ember left, and a thread of smoke. */
	const coldPan = picture(
		"cold pan",
		140,
		150,
		() =>
			line("M72 52Q58 38 72 26T68 2", "#c9c4d8", 6) +
			line("M34 128L24 148M106 128L116 148", "#4b5260", 10) +
			oval(70, 86, 62, 16, "#a39a9c") +
			line("M26 80L104 62", "#4a3430", 18) +
			line("M40 60L114 82", "#5f433a", 18) +
			line("M30 78L52 73M92 72L112 79", "#8a6a5a", 4) +
			oval(72, 74, 22, 12, "#ff7a2e") +
			oval(70, 72, 12, 7, "#ffd06a") +
			shape("M4 92H136Q128 136 96 136H44Q12 136 4 92z", "#7d8797") +
			box(0, 86, 140, 14, "#a3adba", 7),
	);
	/** It opens at the foot of the wall. */
	const mouseHole = picture(
		{ name: "mouse hole", flat: true },
		72,
		80,
		() =>
			shape("M2 80V38Q2 2 36 2T70 38V80z", "#a08fae") + shape("M10 80V40Q10 12 36 12T62 40V80z", "#2a1c30"),
	);
	/** A tin bowl with a plaster on it, which is too small for its fish. */
	const bowl = () =>
		shape("M8 74H152L128 140H32z", "#a9b6c2") +
		shape("M8 74H152L148 86H12z", "#d6dfe6") +
		shape("M28 96L40 90L48 100L40 112L30 108z", "#6d7a86") +
		hang(icon("adhesive-bandage", 50), 104, 112);
	const frozen = picture(
		"frozen fish",
		160,
		140,
		() =>
			box(22, 0, 116, 92, "#8fd0f0", 14) +
			box(30, 8, 100, 78, "#c4ebfb", 10) +
			hang(icon("fish", 74), 80, 44) +
			line("M38 44L64 16M42 64L86 20", "#ffffff", 6) +
			bowl(),
	);
	const cramped = picture(
		"fish in a small bowl",
		160,
		140,
		() =>
			at(80, 46, hang(icon("fish", 148), 0, 0), 1, -15) +
			box(12, 64, 22, 20, "#c4ebfb", 5) +
			box(96, 60, 26, 24, "#c4ebfb", 5) +
			bowl() +
			line("M36 118v12M34 138v2", "#4fb4f0", 8),
	);
	const tank = picture(
		"heated tank",
		190,
		140,
		() =>
			line("M60 20q-10 -10 0 -20M96 20q-10 -10 0 -20M132 20q-10 -10 0 -20", "#fff6ea", 6) +
			box(0, 24, 190, 116, "#8fb6c9", 16) +
			box(9, 44, 172, 88, "#ffb37a", 10) +
			hang(icon("tropical-fish", 84), 92, 88),
	);

	/** One blanket is all they have: each of them is in a half of it. */
	const quilt = (side: "left" | "right") =>
		drawing(`half a blanket ${side}`, 250, 250, () => {
			// The squares follow the folds: narrow at the shoulders, wide and wavy at the hem.
			const on = (across: number, down: number) =>
				`${Math.round(70 - 60 * down ** 0.7 + (126 + 112 * down ** 0.7) * across)} ${Math.round(8 + 226 * down + 9 * down * Math.sin(across * 4 * Math.PI))}`;
			const patch = (i: number, row: number) => {
				const [x, y] = [i / 6, row / 6];
				const form = `M${on(x, y)}L${on(x + 1 / 6, y)}L${on(x + 1 / 6, y + 1 / 6)}L${on(x, y + 1 / 6)}z`;
				return shape(form, (i + row) % 4 ? "#e2704a" : "#efd6b0");
			};
			const half =
				lit("#d9523f", (fill) =>
					shape("M70 6Q130 -10 196 8Q246 60 250 236Q190 252 120 246Q50 254 8 232Q14 60 70 6z", fill),
				) +
				times(6, (row) => times(6, (i) => ((i + row) % 2 ? "" : patch(i, row)))) +
				[0.3, 0.8]
					.map((x) => {
						const [from, to] = [on(x, 0.2), on(x, 1)];
						return faint(0.3, shape(`M${from}L${on(x - 0.08, 1)}L${to}L${on(x + 0.1, 1)}z`, "#5a1424"));
					})
					.join("") +
				line("M10 230Q60 250 120 243T248 232", "#f7e3c0", 12);
			return side === "left" ? half : mirrored(250, half);
		});

	return {
		row: {
			configId: 2003,
			levelName: "渡过寒冬",
			title: "十二枚金币，帮一家人过冬\n咦，谁在敲门？",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [20, -60], width: 640 },
		...itemScene(Level2003, {
			place: room({ time: "night", ownLamp: true }),
			things: () => [
				motto("勤俭持家", "old"),
				// The oil lamp is all the light they have.
				thing("", softLight("lamplight in the cold", 960, 900, "#ff9d5c", 0.62)).at(0, 120),
				moving("men", door({ width: 180, height: 410 }), {
					idle2: still({ shows: door({ width: 180, height: 410, open: true }) }),
				}).at(-204, -130),
				improves("qiang", cracked, painting({ motif: "hills", width: 146, height: 140 })).at(-39, 170),
				improves("deng", oilLamp, icon("light-bulb", 150)).at(40, 352),
				thing("", board({ width: 190 })).at(40, 338),
				// She puts the shot: it shows when somebody has to be thrown out.
				thing("", award)
					.at(90, 222)
					.scaled(0.92)
					.holding(words("铅球冠军", 24, [96, 30], "#a3392c").at(0, -22)),
				improves("chuang_hu", brokenWindow, openWindow).at(240, 130),
				improves("zhuo_zi", worn(table({ width: 170, height: 130 })), laidTable).at(298, -292),
				improves("dong", mouseHole, door({ width: 70, height: 88, color: "#e0566f" })).at(-336, -130),
				improves(
					"chuang",
					worn(bed({ style: "old", width: 270, height: 160 })),
					bed({ width: 280, height: 195, blanket: "#ff9db8" }),
				).at(235, -130),
				improves("shui_pen", frozen, cramped, tank).at(-262, 322),
				thing("", board({ width: 190 })).at(-262, 308),
				draggable(improves("sao_ba", flat(icon("broom", 140), 40), vacuumCleaner(110)), "sao_ba").at(
					-305,
					-200,
				),
				person(
					"jie_fei",
					"man-beard",
					{ clothes: "shirt", top: "black", holds: icon("money-bag", 90), face: "sly" },
					{ idle2: laugh(), idle3: shock(), goes: runOff({ side: "left" }) },
				)
					.at(-232, -150)
					.scaled(0.88)
					.hidden(),
				draggable(
					person(
						"shao_nv",
						"girl",
						{ clothes: "tshirt", top: "sky", wears: quilt("right") },
						{
							idle: posing(
								{ handL: BEHIND, handR: BEHIND, lean: 3, head: -3 },
								{ watches: "left", face: "chilled" },
							),
							idle2: cheer(),
							idle3: hit(),
						},
						{ mian_ao: { clothes: "robe", top: "pink", trim: "gold", wears: scarf("sky") } },
					),
					"shao_nv",
				)
					.at(92, -396)
					.scaled(1.15),
				person(
					"nai_nai",
					"old-woman",
					{ clothes: "tunic", top: "grey", wears: quilt("left") },
					{
						idle: posing(
							{ handL: BEHIND, handR: BEHIND, lean: -6, head: 5 },
							{ watches: "left", face: "scared" },
						),
						// The girl stands close beside her.
						idle2: keeping(cheer(), { handR: [30, 96], lean: 15 }),
						idle3: shock(),
					},
					{ mian_ao: { clothes: "robe", top: "red", trim: "gold", wears: scarf("gold") } },
				)
					.at(-128, -398)
					.scaled(1.18),
				improves("huo_dui", coldPan, firePan({ name: "brazier", shines: FIRELIGHT }, "fire")).at(-262, -396),
				draggable(animal("lao_shu", "mouse", { size: 110 }, { idle2: rage() }), "lao_shu", {
					drag: { isSuccessHide: true },
				}).at(318, -400),
			],
			tokens: tokens("coin", icon("coin", 92), 12),
			speaker: "nai_nai",
			items: {
				men: { by: "tap" },
				jie_fei: {},
				"shao_nv>jie_fei": {
					onto: ["jie_fei", "men"],
					hint: "点一下门，再把女孩拖给劫匪：铅球冠军送客",
					says: [["shao_nv", "我是校铅球队的。你，多少斤？"]],
				},
				qiang: { hint: "拖一枚金币到墙上的裂缝，风就没门了", says: "墙缝堵上了，风去敲邻居家的门了。" },
				zhuo_zi: { hint: "金币给右边的空桌子，开饭！", says: "开饭了！先别动，拍照。" },
				huo_dui: { hint: "金币给左下角的火盆，生火", says: "火一旺，我的假牙不打架了！" },
				nai_nai: { hint: "金币给奶奶，换件新棉袄", says: "新棉袄！比你爷爷还会疼人。" },
				chuang: { hint: "金币给右边的旧床，换张软的", says: "床太软了，我怕找不到自己。" },
				chuang_hu: { hint: "金币给破窗户，别让雪花白住", says: "窗户关严了，雪花在外面排队。" },
				deng: { hint: "金币给油灯，换个电灯泡", says: "灯一亮，才发现地这么脏！" },
				sao_ba: { hint: "金币给左边的扫把，它想升职", says: "它自己会扫地？那我扫什么……扫兴？" },
				shui_pen: {
					hint: "金币给左上角的冻鱼，先化冻",
					says: [["shui_pen", "总算化了！……这破盆，尾巴没处放！"]],
				},
				"shui_pen 2": {
					hint: "再给这条鱼一枚金币，换个大鱼缸",
					says: [["shui_pen", "温泉！……等等，谁放的葱？"]],
				},
				shao_nv: { hint: "金币给女孩，她也要新棉袄", says: [["shao_nv", "穿太厚了，胳膊放不下来！"]] },
				"lao_shu>dong": {},
				dong: {
					hint: "先把老鼠拖进左边的墙洞，再给洞口一枚金币装门",
					says: "给老鼠也装个门，以后进出要敲门！",
				},
			},
			voices: { nai_nai: "oldWoman", shao_nv: "girl", jie_fei: "man", lao_shu: "animal", shui_pen: "animal" },
			lines: {
				1: ["jie_fei", "打劫！……外面太冷了，先让我进来！"],
				2: ["jie_fei", "有钱不早说！还有吗？"],
				13: ["nai_nai", "老鼠到家了！门呢？冷！"],
				17: ["lao_shu", "晚了，门锁死了！今晚睡你被窝！"],
				18: ["nai_nai", "这么暖和，我都想开空调了。"],
				20: ["nai_nai", "金币不够了……今晚大家挤一挤吧。"],
				22: ["nai_nai", "门装好了！……老鼠怎么还在外头？"],
				23: ["nai_nai", "样样都齐了，就是老鼠没处睡。跟我挤吧。"],
				27: ["jie_fei", "没钱了？那我不走了！看谁搬得动我！"],
				28: ["shao_nv", "奶奶，让我来搬他！（捏捏手腕）咔咔。"],
				24: ["lao_shu", "晚了，锁上了！钥匙孔比我还小！"],
				25: ["shao_nv", "放我下来！我自己会走。"],
				37: ["shao_nv", "先开门！万一是外卖呢？"],
				26: ["lao_shu", "吱！我要回自己家！"],
				29: ["nai_nai", "先等老鼠进洞！门一装，它就回不去了！"],
				30: ["nai_nai", "贼扔出去了……我的金币也跟着飞了！"],
				31: ["shui_pen", "咕噜……就没有大点儿的盆吗？"],
				35: ["lao_shu", "吱！不要钱，要回家！"],
				36: ["lao_shu", "晚了，回不了家了！我睡哪儿？"],
				21: ["nai_nai", "十二枚刚刚好！这下要少一样了。"],
				34: ["nai_nai", "那是贼！金币留给家里！"],
				32: ["jie_fei", "挠痒痒呢？你家就没个有力气的？"],
				33: ["nai_nai", "放下扫把，坐下歇会儿！"],
				19: ["nai_nai", "小时候她举西瓜，现在她举贼。"],
			},
		}),
	};
});
