import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { CODE_4003, Level4003 } from "../../game/subLevelCode4/Level4003";
import { combined } from "../kit/combined";
import { aside, cheer, handsOn, portrait, posing, shiver, shock } from "../kit/figures";
import { glow } from "../kit/gradients";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { corridor } from "../kit/places";
import {
	at,
	box,
	disc,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	randomFrom,
	shape,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { door, sofa, tape } from "../kit/things";
import { panel, slot, ui } from "../kit/ui";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks, view } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4003, () => {
	const shut = { width: 300, height: 520, color: "#8f6ab8" };
	const LOCKS = [
		"carpentry-saw",
		"nut-and-bolt",
		"index-pointing-up",
		"mobile-phone",
		"slightly-smiling-face",
		"ear",
	] as const;
	const plank = picture(
		"plank",
		330,
		50,
		() =>
			box(0, 6, 330, 38, "#c98752", 6) +
			line("M8 18H120M200 34H322M150 14H300", "#b5713f", 3) +
			// Nails, and the last one has gone in crooked.
			[
				[16, 17],
				[30, 34],
				[314, 17],
			]
				.map(([x, y]) => disc(x, y + 1, 6, "#7a4a21") + disc(x, y, 5, "#c3cde0"))
				.join("") +
			line("M298 36L292 18Q290 10 280 12", "#7d8797", 6) +
			line("M278 5L281 19", "#c3cde0", 6),
	);
	/** A plate that is screwed to the door; its bar runs to the next one, and into the frame. */
	const lock = (look: IconName) =>
		picture(
			{ name: `lock ${look}`, tells: true },
			150,
			104,
			() =>
				box(0, 30, 150, 44, "#4a5672", 8) +
				box(0, 34, 150, 12, "#8694b3", 5) +
				box(23, 0, 104, 104, "#5f6f8f", 18) +
				box(32, 9, 86, 86, "#dfe8f5", 12) +
				[31, 119].map((x) => disc(x, 10, 5, "#c3cde0") + disc(x, 94, 5, "#c3cde0")).join("") +
				hang(icon(look, 66), 75, 52),
		);
	/** Where they are on the door, below the plank. */
	const lockAt = (i: number) => [-112 + (i % 2) * 108, 200 - Math.floor(i / 2) * 118] as const;
	const tapeStrip = picture(
		"strip of tape",
		92,
		92,
		() =>
			box(6, 30, 80, 32, "#f5e3a0", 4) +
			line("M34 46q12 -14 24 0M38 52q8 -9 16 0M42 58q4 -5 8 0", "#b5653f", 3),
	);
	const plateOf = (text: string) =>
		thing("", panel(150, 76))
			.at(-30, 470)
			.holding(words(text, 44, [130, 60], ui.text, "text").at(0, 2));
	const digit = (name: string, x: number, text: string) =>
		thing(name, slot(120, 150))
			.at(x, -20)
			.holding(words(text, 84, [100, 100], ui.text, "num"));
	const puddle = picture(
		"puddle",
		690,
		230,
		() =>
			shape(
				"M216 0H474Q500 34 580 44Q690 58 684 104Q680 142 596 150Q560 196 470 200Q420 230 330 222Q250 214 226 184Q120 186 98 150Q-4 138 6 94Q16 52 120 46Q196 38 216 0z",
				"#7cc8ea",
			) +
			shape(
				"M232 6H458Q470 50 560 62Q650 74 636 104Q620 128 540 134Q500 176 420 178Q330 204 262 168Q150 166 130 134Q50 122 58 94Q70 66 150 62Q224 50 232 6z",
				"#a5dcf3",
			) +
			// The door is seen in it.
			shape("M250 8H440L428 116Q345 134 262 116z", "#a9b6e4") +
			// Who lived in the water has come along.
			at(226, 92, hang(icon("tropical-fish", 104), 0, 0), 1, -32) +
			shape(
				"M150 128Q160 96 178 116Q196 92 214 118Q236 96 252 120Q282 104 290 132Q220 160 150 128z",
				"#c9ecf8",
			) +
			disc(158, 84, 7, "#e9f8ff") +
			disc(292, 92, 8, "#e9f8ff") +
			disc(280, 62, 5, "#e9f8ff") +
			line("M440 130Q500 116 560 128M300 168Q350 156 410 166", "#e9f8ff", 7),
	);
	const mat = picture(
		"doormat",
		210,
		64,
		() =>
			shape("M26 4H184L206 60H4z", "#b5713f") +
			times(7, (i) => line(`M${44 + i * 20} 14L${30 + i * 25} 50`, "#d99a62", 6)),
	);
	const wetMat = picture(
		"doormat in a puddle",
		210,
		64,
		() =>
			markup(mat) +
			// The water stands over its edges.
			faint(0.62, shape("M0 64V40Q40 30 74 42T150 40T210 36V64z", "#a5dcf3")) +
			line("M4 41Q40 30 74 42T150 40T206 37", "#e9f8ff", 4),
	);
	/** It wants a number, no key. */
	const codeLock = picture(
		"lock with three wheels",
		74,
		76,
		() =>
			line("M20 36V22Q20 6 37 6T54 22V36", "#7d8797", 9) +
			box(2, 34, 70, 40, "#f2b632", 9) +
			times(3, (i) => box(9 + i * 20, 42, 16, 24, "#fff8e6", 4) + oval(17 + i * 20, 54, 4, 7, "#4a3a2a")),
	);
	const closedBox = combined(icon("toolbox", 150), [codeLock, 0, -16]);
	const openBox = picture(
		"open toolbox",
		150,
		150,
		() =>
			shape("M14 76L30 18H120L136 76z", "#c22b33") +
			line("M56 18V6H94V18", "#4b4455", 8) +
			box(10, 70, 130, 24, "#6e1b22") +
			box(4, 88, 142, 56, "#f0464d", 8) +
			box(62, 96, 26, 20, "#ffcb45", 4),
	);
	/** Water under pressure: thin threads from one crack, that fly apart, fall, and end in drops. */
	const spray = (x: number, y: number, out: number, far: number, seed: number) => {
		const random = randomFrom(seed);
		const threads = Array.from({ length: 11 }, (_, i) => {
			const share = i / 10;
			const reach = out * far * (0.5 + 0.5 * random());
			const rise = -far * (0.62 - share * 0.95);
			const fall = rise + far * (0.3 + 0.36 * random());
			return { reach, rise, fall, wide: 4 + 6 * random(), pale: i % 3 > 0 };
		});
		return (
			// The frame has split there.
			shape(`M${x - 6} ${y - 44}l11 26l-6 7l10 18l-8 7l5 32l-14 -30l-6 -9l8 -20l-7 -9z`, "#33204a") +
			glow(x + (out * far) / 3, y, far * 0.5, far * 0.4, "#d9f3ff", 0.6) +
			threads
				.map(({ reach, rise, fall, wide, pale }) =>
					shape(
						`M${x} ${y - 2}Q${x + reach * 0.6} ${y + rise - wide} ${x + reach} ${y + fall}Q${x + reach * 0.56} ${y + rise + wide} ${x} ${y + 3}z`,
						pale ? "#f2fbff" : "#8fd3f2",
					),
				)
				.join("") +
			threads
				.map(({ reach, fall, wide }, i) =>
					i % 2
						? disc(x + reach * 1.08, y + fall + far * 0.08, wide * 0.7, "#bfe9fb")
						: disc(x + reach * 1.2, y + fall + far * 0.22, wide * 0.45, "#e9f8ff"),
				)
				.join("") +
			disc(x + out * 5, y, 11, "#ffffff")
		);
	};
	/** It finds its way through the gaps round the door. */
	const jets = picture(
		"water from the cracks of the door",
		740,
		820,
		() =>
			spray(234, 196, -1, 200, 3) +
			spray(234, 370, -1, 150, 8) +
			spray(234, 540, -1, 190, 5) +
			spray(506, 186, 1, 190, 11) +
			spray(506, 590, 1, 120, 21),
	);
	const wave = picture(
		"wave",
		900,
		1000,
		() =>
			at(330, 20, markup(sofa({ width: 260, height: 150 })), 1, -8) +
			shape("M0 270V150Q90 70 180 140T360 110T540 130T720 100T900 150V1000H0z", "#6fc4e6") +
			// It grows darker with each wave that follows.
			["#5fb6dd", "#50a6d1", "#4496c4"]
				.map((blue, i) =>
					at(
						-90 * (i % 2),
						150 + i * 120,
						shape("M0 130Q90 80 180 130T360 130T540 130T720 130T900 130T1080 130V900H0z", blue),
					),
				)
				.join("") +
			[
				[150, 420, 12],
				[182, 376, 8],
				[620, 470, 14],
				[652, 420, 9],
				[700, 560, 11],
			]
				.map(([x, y, r]) => disc(x, y, r, "#c9ecf8"))
				.join("") +
			hang(icon("tropical-fish", 96), 690, 345) +
			line("M0 162Q90 82 180 152T360 122T540 142T720 112T900 162", "#ffffff", 12),
	);

	return {
		row: {
			configId: 4003,
			levelName: "六道门锁",
			title: "家里漏水了，门上有六道锁！\n一道一道打开",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4003, {
			lifts: true,
			place: corridor({ only: ["lamps"] }),
			things: () => [
				twoLooks("men", door(shut), door({ ...shut, open: true })).at(-30, 130),
				thing("puddle", puddle).at(-30, -240),
				thing("pen_shui", jets).at(-30, 100),
				plateOf(CODE_4003),
				thing("lock1", plank).at(-30, 300).inSight(),
				LOCKS.slice(1).map((look, i) => thing(`lock${i + 2}`, lock(look)).at(...lockAt(i))),
				thing("tool1", icon("axe", 150)).at(50, 340).hidden(),
				[
					icon("screwdriver", 110),
					tapeStrip,
					icon("mobile-phone", 100),
					portrait("woman-curly-hair", 100),
				].map((look, i) =>
					thing(`tool${i + 2}`, look)
						.at(...lockAt(i))
						.hidden(),
				),
				person(
					"girl",
					"woman-curly-hair",
					{ clothes: "overalls", top: "yellow" },
					{
						// She pushes back with all her weight.
						idle: handsOn(
							posing({ lean: 17, head: -4, legL: 8, legR: 30 }, { watches: "left", face: "fearful" }),
							{ left: [44, -40], right: [72, -92], flat: true },
						),
						glad: aside(-50, cheer()),
						screams: shock,
						wet: shiver,
					},
				)
					.at(306, -300)
					.scaled(1.24),
				// The locks beside her hair are no part of her.
				area("shui_fa", -100, 670, 320, 200).with(TallOnly),
				area("her", 198, -20, 290, 550),
				shadowUnder(-285, -292, 150),
				thing("lang", wave).at(0, -510).hidden(),
				thing("yaoshi", icon("old-key", 130)).at(20, -300).hidden(),
				twoLooks("dian", wetMat, mat).at(-30, -172),
				twoLooks("gong_ju_xiang", closedBox, openBox).at(-285, -230),
				view(
					"mi_ma",
					"mimaClose",
					picture("lock face", 440, 230, () => box(0, 0, 440, 230, "#9fb0c8", 24)),
					"",
					digit("mima1", -140, "0"),
					digit("mima2", 0, "0"),
					digit("mima3", 140, "0"),
					// Above the toolbox: her face and the number of her flat stay free.
				).at(-112, -216),
			],
			tray: { columns: 3, cell: 100 },
			onto: "men",
			speaker: "girl",
			items: {
				fu_zi: { look: "axe", hint: "斧头给门上横着的木板，劈开它", says: "木板开了！谁给我钉上的？" },
				luo_si_dao: {
					look: "screwdriver",
					at: [-250, -192],
					hint: "点左下角的工具箱，拨到808，再把螺丝刀拖给门",
					says: "螺丝拧下来了，转得我头晕。",
				},
				jiaodaiTiao: {
					look: tapeStrip,
					at: [285, -160],
					// The lock wants to see it, not she.
					onto: ["men", "lock3"],
					hint: "工具箱里的胶带粘一下她，再把印了指纹的那条拖给门",
					says: "指纹通过！手指头立功了。",
				},
				shou_ji: {
					look: "mobile-phone",
					hint: "手机拖给门上的锁，扫一扫",
					says: "扫码成功。它还问我要不要贷款？",
				},
				ren_lian: {
					look: portrait("woman-curly-hair", 92),
					hint: "她的头像拖给门，刷个脸",
					says: "它说：请卸妆后再试……终于过了！",
				},
				zang_lang: {
					look: "cockroach",
					at: [100, -205],
					onto: "girl",
					hint: "地上的蟑螂给她，请她大声喊",
					says: "啊——————！",
				},
				jiao_dai: {
					look: tape(),
					at: [-322, -192],
					onto: ["girl", "lock3"],
					says: "粘一下手指……哎，好清楚的指纹！",
				},
				girl: { by: "tap", onto: "her" },
				dian: { by: "tap", says: "钥匙放门垫下面？谁那么傻呀！" },
				shui_fa: { by: "tap", says: "这是楼道的水阀，关不住我家的！" },
				lock1: { by: "tap", says: "钉死了！手掰不动。" },
				lock2: { by: "tap", says: "四颗螺丝，手可拧不动。" },
				lock3: { by: "tap", says: "它要指纹！我手指湿，它不认！" },
				lock4: { by: "tap", says: "它说：请扫一扫。我拿什么扫？" },
				lock5: { by: "tap", says: "它说：别慌，你都不像本人了！" },
				lock6: { by: "tap", says: "它说：大点声！" },
				gong_ju_xiang: { by: "tap" },
				mimaClose: { by: "tap" },
				mima1: { by: "tap" },
				mima2: { by: "tap" },
				mima3: { by: "tap" },
			},
			voices: { girl: "woman" },
			lines: {
				1: ["girl", "出门倒个垃圾，水龙头忘关了！"],
				5: ["girl", "别点我呀，我又不是门铃！"],
				6: ["girl", "喊？我从小说话就轻声细语……"],
				7: ["girl", "开了！……我的沙发漂出来了！"],
				21: ["girl", "手指头我有十个，这个给锁看！"],
				22: ["girl", "水太猛，胶带粘不住漏的地方！"],
				15: ["girl", "从上往下，一道一道来！"],
				18: ["girl", "木板是钉子钉的，螺丝刀拧不动！"],
				16: ["girl", "门垫下面……有把备用钥匙？！"],
				20: effect("hit", "4003_9"),
			},
		}),
	};
});
