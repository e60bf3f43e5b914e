/*
 * Stages a lesson in which a teacher describes a Chinese character and a boy stuck in a wooden
 * gate names it. For seven questions the board has a sum of parts next to a hidden answer with a
 * small picture, both built by one helper and numbered like the rounds. The eighth is put together
 * by hand, as its character must come apart: two drawn drops and a chalk character that remains
 * when the drops are rubbed out. The eraser is therefore a loose item to drag, and replyScene
 * receives the names it may be dropped on.
 */
import type { Picture } from "../../engine";
import { Level8053 } from "../../game/subLevelCode8/Level8053";
import { breathe, cheer, cry, nod, portrait, posing, rage } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { classroom } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, resized } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { blackboard, puddle } from "../kit/things";
import { level } from "../level";
import { person } from "../scene/people";
import { replyScene } from "../scene/replyScene";
import { higher, nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { item } from "../scene/toolkit";
import { words } from "../scene/words";

/**
 * The number given to each puzzle has to be the position of its round, because the question
 * describes exactly those parts. Puzzle 4 shows 小 and 大 while round 4 speaks of small above and
 * big below, and its whole, 尖, is the third reply there. Swapping two rounds means renumbering
 * their puzzles too.
 */
export default level(Level8053, () => {
	// The text box grows with the number of characters, at 1.3 times the size for each: one
	// character at 190 gets 247 by 247. The length counts UTF-16 units, so a rare character
	// outside the basic plane would count twice and get a box twice as wide. The name stays empty
	// except for the piece that the eraser has to find.
	const chalk = (text: string, x: number, y: number, size: number, name = "") =>
		words(text, size, [size * 1.3 * text.length, size * 1.3], 0xffffff, name).at(x, y);
	/** What is added up on the board, and what it makes, with a picture of it. */
	const puzzle = (number: number, whole: string, sign: IconName | Picture, ...parts: string[]) => {
		// Three parts are set smaller and closer so that the row fits the board, which is 690
		// wide. At size 120 a box is 156 wide, so centres from -210 to 210 take up 576; two parts
		// at 150 take up 445. A fourth part would need 786 and run over the edge.
		const [step, size] = parts.length > 2 ? [210, 120] : [250, 150];
		// Each part yields one or two pieces, and flatMap joins them into a single flat row for
		// the group.
		const sum = parts.flatMap((part, i) => {
			// Taking away half of the last index centres the row on zero, whatever the number of
			// parts. Three parts land at -210, 0 and 210, two at -125 and 125.
			const x = (i - (parts.length - 1) / 2) * step;
			// The plus goes half a step to the left of its part, midway to the one before. Index 0
			// counts as false, so the first part gets none: three parts have signs at -105 and
			// 105, two parts have one at 0.
			return [chalk(part, x, 0, size), ...(i ? [chalk("+", x - step / 2, 0, 70)] : [])];
		});
		// Sum and answer are separate groups on the same spot, and only the answer starts hidden.
		// To show it, the sum must be hidden as well, or the two lie on top of each other. The
		// whole character is centred at -100 and its box ends at about 24, while an icon of 170
		// scaled by 0.78 begins at about 54, so they stand side by side. A picture that is passed
		// in keeps its own size before the scaling.
		return group(
			`${number}`,
			group(`parts${number}`, sum),
			group(
				`zi${number}`,
				chalk(whole, -100, 0, 190),
				thing("", typeof sign === "string" ? icon(sign, 170) : sign)
					// What he says about it stands right below, over the board's lower half.
					.at(120, 60)
					.scaled(0.78)
					.inSight(),
			).hidden(),
		);
	};
	/** One on two, as in the character. */
	const crowd = picture(
		"crowd",
		210,
		186,
		() =>
			hang(portrait("man", 106), 105, 50) +
			hang(portrait("woman", 106), 54, 137) +
			hang(portrait("boy", 106), 156, 137),
	);
	// The sun ends at x 150 and the moon starts at 156, in the order in which the two parts stand
	// in the character. The moon ends at 268, just inside the width of 270, so a larger icon would
	// need a wider picture.
	const skies = picture(
		"sun and moon",
		270,
		130,
		() => at(30, 5, markup(icon("sun", 120))) + at(156, 8, markup(icon("crescent-moon", 112))),
	);
	// The wooden back is drawn after the felt and covers its upper 14 units, so the two join
	// without a gap. The same picture serves twice, at 0.62 as the item on the board and at 0.6 in
	// the boy's hand.
	const eraser = picture(
		"eraser",
		130,
		80,
		() =>
			box(0, 30, 130, 48, "#e8e2d5", 8) +
			box(0, 0, 130, 44, "#c0643c", 10) +
			box(12, 8, 106, 10, "#d98a5f", 5),
	);
	/** Held by its thick end, which is its middle. */
	const pointer = picture(
		"pointer",
		50,
		420,
		() =>
			line("M22 232L32 22", "#8a5a35", 9) +
			line("M22 232L25 172", "#5f3a22", 13) +
			disc(32, 18, 8, "#f0464d"),
	);

	/** A beam of the gate: its front, a side in the shade, and its grain. */
	const beam = (x: number, y: number, width: number, height: number) =>
		box(x + 9, y + 7, width, height, "#6f4222", 4) +
		box(x, y, width, height, "#b97b45", 4) +
		box(x, y, width > height ? width : 9, width > height ? 9 : height, "#d9a267", 4) +
		line(
			width > height
				? `M${x + 20} ${y + 20}H${x + width - 60}M${x + 70} ${y + 31}H${x + width - 16}`
				: `M${x + 20} ${y + 24}V${y + height - 90}M${x + 31} ${y + 90}V${y + height - 18}`,
			"#97602f",
			3,
		);
	/** The character itself as a door frame: somebody in it makes another one. */
	const gate = picture({ name: "wooden door sign", tells: true }, 380, 490, () =>
		[
			beam(16, 112, 42, 366),
			at(56, 8, beam(0, 0, 40, 66), 1, -32),
			beam(300, 24, 44, 454),
			beam(258, 436, 60, 40),
			beam(112, 20, 232, 42),
			// Pegs hold the corner.
			disc(314, 34, 5, "#6f4222") + disc(331, 50, 5, "#6f4222"),
		].join(""),
	);
	/** He is stuck in it, and pushes with all he has. */
	const stuck = { handL: [128, 150], handR: [128, 190], lean: -5, head: 9, legL: 0, legR: 24 } as const;

	/** She points at the board. */
	const SHOWS = { handL: [72, 42], handR: [116, 164], lean: 6, head: 2 } as const;

	/** So much higher the board hangs on a tall phone. */
	const BOARD = 110;

	// Blackboard, characters and eraser are all raised by the same amount, so they stay together
	// on a tall screen; changing it for one alone would pull them apart. The gate and the boy
	// share x 160 and the factor 1.22, and the gate is given -215, the height at which both people
	// stand, so that he stays inside it when enlarged. The eraser works on the drops and on the
	// character beside them. The name of the drops must be spelled alike in the group and in the
	// target list, odd as it looks.
	return {
		row: {
			configId: 8053,
			levelName: "拼汉字",
			title: "黑板上的字，拼起来\n是哪个字？",
			time: 0,
			tipType: "E",
			state: 1,
		},
		card: { at: [0, 230], width: 880 },
		...replyScene(Level8053, {
			place: classroom({ only: [] }),
			things: [
				higher(thing("", blackboard({ width: 690, height: 300 })).at(0, 385), BOARD),
				higher(
					group(
						"ques",
						puzzle(1, "闪", "high-voltage", "门", "人"),
						puzzle(2, "众", crowd, "人", "人", "人"),
						puzzle(3, "明", skies, "日", "月"),
						puzzle(4, "尖", "pencil", "小", "大"),
						puzzle(5, "歪", "woozy-face", "不", "正"),
						puzzle(6, "看", "monkey-face", "手", "目"),
						puzzle(7, "生", "cow", "牛", "一"),
						group(
							"8",
							group(
								"lliangdianshui",
								thing(
									"",
									picture("two drops", 70, 150, () => line("M14 20L50 50M10 140L56 96", "#ffffff", 18)),
								).at(0, 0),
							)
								.size(90, 170)
								.at(-96, 0),
							chalk("水", 36, 0, 180, "water"),
						).at(50, 0),
					).at(0, 392),
					BOARD,
				),
				higher(item("heibanca", resized(eraser, 0.62)).at(272, 260), BOARD),
				nearer(thing("gate", gate).at(160, 20), 1.22, -215),
				nearer(
					person(
						"nv",
						"woman",
						{ clothes: "suit", top: "mint", hair: "brown", holds: pointer },
						{
							idle1: posing(SHOWS, { watches: "right" }),
							say: posing(SHOWS, { talks: true, watches: "right" }),
							idle8053_35: nod({ length: 0.9 }),
							idle8053_36: cheer({ length: 1.3 }),
							idle8053_34: rage,
							wrong: breathe({ face: "cross" }),
						},
						// She brandishes it at the side where nobody stands.
						{ angry: { face: "angry", holdsIn: "left" } },
					)
						.at(-240, -215)
						.scaled(1.02),
					1.22,
				),
				nearer(
					person(
						"hai",
						"boy",
						{ clothes: "sporty", top: "red", build: "small" },
						{
							idle: posing(stuck, { face: "straining", watches: "left" }),
							say: posing(stuck, { talks: true, watches: "left" }),
							cheers: cheer,
							cries: cry,
						},
						{ armed: { holds: resized(eraser, 0.6), holdsIn: "left" } },
					)
						.at(160, -215)
						.scaled(1.4),
					1.22,
				),
				thing("melted", puddle({ width: 220, height: 60 }))
					.at(0, -180)
					.hidden(),
			],
			bubbleLook: { width: 450, text: 34 },
			uses: { heibanca: { onto: ["lliangdianshui", "water"] } },
			voices: { nv: "woman", hai: "boy" },
			asks: "nv",
			replies: "hai",
			rounds: [
				{
					ask: "门里站个人，一晃没了！",
					replies: [
						["们", "们！……人站在门外呢！"],
						["闪", "闪！人影一闪！"],
						["丢", "丢！快报警！"],
					],
					smile: "一眨眼的事",
				},
				{
					ask: "三个人，叠在一起！",
					replies: [
						["从", "从！……还差一个人！"],
						["众", "众！人多就是众！"],
						["疼", "疼！我替他们疼！"],
					],
					smile: "一个都不能少",
				},
				{
					ask: "太阳和月亮，手拉着手！",
					replies: [
						["明", "明！白天黑夜都不用开灯！"],
						["朋", "朋！……太阳去哪儿了？"],
						["婚", "婚！他们结婚了！"],
					],
					smile: "又亮又暖",
				},
				{
					ask: "上面小，下面大！",
					replies: [
						["尘", "尘！……下面是土，不是大！"],
						["胖", "胖！像我爸爸！"],
						["尖", "尖！像我妈的皮鞋！"],
					],
					smile: "小心扎手",
				},
				{
					ask: "不——正！",
					replies: [
						["否", "否！……下面是嘴，不是正！"],
						["醉", "醉！我爸喝完就不正！"],
						["歪", "歪！不正就是歪！"],
					],
					smile: "歪得明明白白",
				},
				{
					ask: "把手，放在眼睛上面！",
					replies: [
						["盯", "盯！……眼睛被钉住了！"],
						["看", "看！孙悟空就这样看！"],
						["晒", "晒！太阳太大了！"],
					],
					smile: "别挡住眼睛",
				},
				{
					ask: "一头牛，走在独木桥上！",
					replies: [
						["生", "生！这牛，好生厉害！"],
						["牢", "牢！……牛被关起来了！"],
						["烤", "烤！下面要是有火……"],
					],
					smile: "牛走得很稳",
				},
				{
					ask: "最后一题！怎样让“冰”最快变成水？",
					replies: ["煮一煮", "晒一晒", "抱着它睡"],
					hint: "黑板下的板擦，拖到“冰”的两点上",
				},
			],
			lines: {
				1: ["nv", "上课！拼错一个，抄一百遍！"],
				34: ["nv", "错！把黑板上的字，抄一百遍！"],
				35: ["nv", "对！下一个！"],
				36: ["nv", "擦掉两点，冰就化成水了！满分！"],
				40: ["hai", "老师，那我的作业也能擦掉吗？"],
				41: ["hai", "都试过了，只弄湿了床！"],
				37: effect("ding", "8053_ding"),
				39: effect("brush", "8053_eraser"),
			},
		}),
	};
});
