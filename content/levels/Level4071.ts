/*
 * Builds a fortune-teller's stall to which four guests come, each with clues that are tapped
 * before an answer is put on the crystal ball. GUESTS drives most of it: guest turns one row into
 * a figure with clues, rings, empty slots and notes, and the same rows supply the tap items. The
 * first guest starts in view and the others hidden, as do the rings, the notes and both
 * newspapers. Names tie the parts together, so a clue's name is also its item key and the
 * beginning of the names of its ring and its note.
 */
import type { Picture } from "../../engine";
import { Level4071 } from "../../game/subLevelCode4/Level4071";
import {
	bust,
	cheer,
	cry,
	garment,
	type HeadName,
	handsOn,
	type Look,
	portrait,
	posing,
	type Stance,
} from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { alley } from "../kit/places";
import { box, disc, faint, hang, line, markup, oval, picture, repainted, shape } from "../kit/shapes";
import { LAMPLIGHT, ROOMLIGHT, shining, softLight, unlit } from "../kit/shining";
import { apron, drape, fishingRod, spatula, table } from "../kit/things";
import { slot, ui } from "../kit/ui";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { fingersOver, ridesOn } from "../scene/landing";
import { person } from "../scene/people";
import { higher } from "../scene/tall";
import { area, group, type Thing, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * The place is counted within the guest's own group and carries meaning beyond position: y above 0
 * means the clue is on his head and moves with it, x above 250 means he holds it and his fingers
 * cover it. Names must differ across all the guests, since they become keys of one object and a
 * second entry would replace the first.
 */
type Clue = readonly [
	name: string,
	x: number,
	y: number,
	caption: string,
	look: IconName | Picture,
	/** He wears it, or it is a part of him: so much of him can be touched. */
	onlySeen?: readonly [width: number, height: number],
];

export default level(Level4071, () => {
	// Worn by the second guest and used for the picture of his shirt, so that the note shows just
	// what he has on.
	const CHECKS: Look = { clothes: "shirt", top: "sky", pattern: "checks" };

	// Made 84 by 84, the size to which found brings its pictures, so this one keeps its scale of
	// 1.
	const checkedShirt = picture("checked shirt", 84, 84, () => hang(garment(CHECKS), 42, 66, 0.42));

	/** As she wears it. */
	const whiteApron = picture("white apron", 100, 100, () =>
		repainted(markup(apron()), { "#ff8fa8": "#fbf6ea", "#e0607c": "#cbbfa8", "#ffd0da": "#e6dcc8" }),
	);

	/** She still wears it, straight from the stove. */
	const sleeves = picture(
		"pair of oversleeves",
		110,
		110,
		() =>
			shape("M10 12L48 6L52 92L22 98z", "#5b8fd0") +
			shape("M62 8L100 14L90 100L58 94z", "#4a7cbc") +
			line("M10 20L48 14M21 88L51 83M63 17L99 22M60 85L90 91", "#d9e8fa", 6),
	);
	/** The rest of his magic. */
	const candles = picture("three candles", 130, 150, () =>
		[
			[92, 78, 84],
			[40, 82, 104],
			[102, 110, 72],
		]
			.map(([x, y, size]) => hang(icon("candle", size), x, y))
			.join(""),
	);
	// The big oval and the two larger discs overlap and run into one blot, as they share one
	// colour; the two small discs stay apart as drops.
	const stain = picture(
		"red stain",
		100,
		84,
		() =>
			oval(48, 42, 32, 24, "#e8323c") +
			disc(22, 52, 13, "#e8323c") +
			disc(76, 30, 12, "#e8323c") +
			disc(88, 62, 7, "#e8323c") +
			disc(14, 20, 6, "#e8323c"),
	);
	/** It is thrown, and falls open like a skirt, with leads round its hem. */
	const castingNet = picture("casting net", 120, 126, () => {
		// The leads lie on the curve that closes the net below, which runs from 8, 104 to 112, 104
		// and sinks to 116 in the middle: x 60 gets 104 + 12. Both lists need seven entries, as
		// they are matched by index. Without the const assertion the pairs would be plain arrays
		// and not fixed pairs of x and y.
		const hem = [8, 25, 42, 60, 78, 95, 112].map((x, i) => [x, 104 + [0, 7, 11, 12, 11, 7, 0][i]] as const);
		return [
			faint(0.6, shape("M52 12H68Q78 58 112 104Q60 128 8 104Q42 58 52 12z", "#dff2f8")),
			line(hem.map(([x, y]) => `M60 12Q${60 + (x - 60) * 0.3} 60 ${x} ${y}`).join(""), "#3f7f96", 4),
			line("M50 34Q60 38 70 34M43 56Q60 64 77 56M31 77Q60 90 89 77M8 104Q60 128 112 104", "#3f7f96", 4),
			hem.map(([x, y]) => disc(x, y + 2, 7, "#4b5268") + disc(x - 2, y, 2.5, "#aeb8c6")).join(""),
			line("M60 14Q54 4 66 2", "#d9953f", 7),
			box(49, 9, 22, 11, "#d9953f", 5),
		].join("");
	});

	/** An unread message from home; he has his phone round his neck, and can't lose it. */
	const phone = picture(
		"phone with a message",
		84,
		110,
		() =>
			box(8, 0, 68, 110, "#3a3340", 12) +
			box(14, 10, 56, 86, "#9fd4f5", 5) +
			shape("M20 28H64V62H44L32 74V62H20z", "#ffffff") +
			line("M27 39H57M27 50H48", "#6d7786", 5) +
			disc(67, 12, 13, "#e8343c"),
	);
	// The phone is painted after the cord and hides its tip: at 0.86 it is about 95 high, so round
	// the middle 146 it begins near 99, while the cord goes down to 104.
	const roundHisNeck = picture(
		"phone on a cord",
		110,
		210,
		() => line("M20 4L55 104L90 4", "#e8b23c", 6) + hang(phone, 55, 146, 0.86),
	);

	// The order is the order of the numbers, so the first row is ren1 in voices and lines. A clue
	// with a last pair of numbers is not drawn again, as the figure shows it already; it gets a
	// touch area of that size. For sj this means that the phone seen on the third guest comes from
	// his look, and the clue merely lies over it.
	const GUESTS: readonly (readonly [head: HeadName, look: Look, clues: readonly Clue[]])[] = [
		[
			"woman-curly-hair",
			{ clothes: "apron", top: "red" },
			[
				["weiqun", 120, -75, "围裙", whiteApron, [220, 210]],
				["duanxiu", 30, -76, "护袖", sleeves],
				["guochan", 274, -66, "锅铲", spatula()],
			],
		],
		[
			"man-bald",
			CHECKS,
			[
				["tutou", 120, 224, "秃头", portrait("man-bald", 84), [210, 90]],
				["gezishan", 120, -42, "格子衬衫", checkedShirt, [250, 215]],
				["yanjing", 99, 154, "近视眼镜", "glasses"],
				["bl2", 270, -112, "病历", "clipboard"],
			],
		],
		[
			"man-white-hair",
			{ clothes: "tunic", top: "green", wears: roundHisNeck },
			[
				["baitoufa", 120, 235, "白发", portrait("man-white-hair", 84), [210, 90]],
				["yugan", 280, -50, "鱼竿", fishingRod()],
				["yuwang", 40, -122, "渔网", castingNet],
				["sj", 120, -70, "短信", phone, [110, 140]],
			],
		],
		[
			"ninja",
			{ clothes: "robe", top: "black" },
			[
				["mengmian", 120, 145, "蒙面", portrait("ninja", 84), [230, 270]],
				["bishou", 186, -66, "匕首", "dagger"],
				["xueji", 125, -165, "血迹", stain],
			],
		],
	];
	// An arc of radius 57 round 65, 65 that stops short of its start, so the ring stays open at
	// the top left as if drawn by hand. With half the line's width it reaches 61.5 and keeps
	// inside the 130 of the picture.
	const ring = picture("red ring", 130, 130, () => line("M65 8A57 57 0 1 1 40 14", "#e8343c", 9));
	// The size counts for icons alone; a picture comes back as large as it was made, so whoever
	// needs a fixed size has to scale it, as found does.
	const drawn = (look: IconName | Picture, size: number) =>
		typeof look === "string" ? icon(look, size) : look;
	/** What a guest says has its place below the notes, where there is room. */
	const ABOVE = 90;
	// The longer side is brought to 84: the casting net, 120 by 126, is scaled by 84 / 126 and
	// becomes 80 by 84. Picture and caption together fill 332 to 450 in height, inside a slot that
	// goes from 320 to 460. Each note is built at x 0, whichever slot it will fill.
	const found = ([name, , , caption, look]: Clue) => {
		const seen = drawn(look, 84);
		return group(
			`${name} found`,
			higher(
				thing("", seen)
					.at(0, 408)
					.scaled(84 / Math.max(seen.width, seen.height)),
				ABOVE,
			),
			higher(words(caption, 26, [120, 36], ui.text).at(0, 350), ABOVE),
		).hidden();
	};
	// Takes numbers from 1 to 4, as the rows are read at number - 1; beyond them there is no row
	// to take apart.
	const guest = (number: number) => {
		// All that differs between guests comes from this row, apart from the stance of the first
		// and the hands of the second.
		const [head, look, clues] = GUESTS[number - 1];
		// Centres the slots round 0 for any number of clues: three give -140, 0 and 140, four give
		// -210, -70, 70 and 210. A slot is 124 wide, so 16 stay free between two, and four of them
		// reach from -272 to 272, just within the cloth of the banner.
		const place = (i: number) => (i - (clues.length - 1) / 2) * 140;
		// The first one reaches for the ball.
		const stance: Stance =
			number === 1
				? { handL: [86, 82], handR: [78, 14], lean: 7, head: 5 }
				: { handL: [84, 74], handR: [78, 14] };
		// Kept apart because the second guest's hands are laid on the table on top of this same
		// pose. The guests look down to the left, where the ball is.
		const waits = posing(stance, { watches: "down left" });
		// Waiting, right and wrong share one stance, so mainly the face changes with the answer.
		// The figure is built before the clues, since those on his head need it to ride on.
		const who = person(`ren${number}`, head, look, {
			// The second one leans on the table.
			idle: number === 2 ? handsOn(waits, { left: [-20, -154], flat: true }) : waits,
			right: posing(stance, { face: "shocked", watches: "down left" }),
			wrong: posing(stance, { face: "angry", watches: "down left" }),
		})
			.at(120, -250)
			.scaled(1.2);
		/** Clues on his head go along with it. */
		const onHim = (one: Thing) => ((one.y ?? 0) > 0 ? ridesOn(one, who) : one);
		// A clue with its own touch area is never drawn here, while the others are; either way it
		// passes through onHim, so that it follows the head if it sits there.
		const shown = ([name, x, y, , look, onlySeen]: Clue) =>
			onHim(onlySeen ? area(name, x, y, ...onlySeen) : thing(name, drawn(look, 110)).at(x, y));
		/** His fingers lie over what he has in this hand. */
		const isHeld = ([, x]: Clue) => x > 250;
		// The order is the depth: slots at the back, then what he holds, then the man, then the
		// other clues, with rings and notes in front. Were a held clue placed after him, the
		// spatula would cover his fingers. Rings take the same x and y as their clues and the same
		// ride on the head, or they would slip off when he moves.
		const one = group(
			`ke${number}`,
			clues.map((_, i) =>
				higher(
					thing("", unlit(slot(124, 140)))
						.at(place(i), 390)
						.inSight(),
					ABOVE,
				),
			),
			clues.filter(isHeld).map(shown),
			who,
			clues.filter((clue) => !isHeld(clue)).map(shown),
			group(
				`rings${number}`,
				clues.map(([name, x, y]) => onHim(thing(`${name} ring`, ring).at(x, y).hidden())),
			),
			clues.map(found),
		);
		// All four stand at the same place, so no more than one may be in view at a time.
		return number > 1 ? one.hidden() : one;
	};
	/** What a fortune-teller hangs up behind him; there he notes what he has seen. */
	const banner = picture(
		{ name: "banner", staysClear: true },
		640,
		330,
		() =>
			line("M20 18H620", "#8a5a35", 16) +
			disc(14, 18, 14, "#c98a4b") +
			disc(626, 18, 14, "#c98a4b") +
			shape(
				"M40 18H600V300L570 322L530 300L490 322L450 300L410 322L370 300L320 322L270 300L230 322L190 300L150 322L110 300L70 322L40 300z",
				"#c8402f",
			) +
			line("M58 34V284H582V34", "#f2c25a", 5),
	);
	/** Today's news, with a photograph. */
	const paper = (name: string, photo: Picture) =>
		thing(
			name,
			// It is lit from somewhere, and so is he before it.
			shining(
				picture(
					name,
					520,
					600,
					() =>
						box(8, 12, 512, 588, "#a89f8c", 10) +
						box(0, 0, 512, 588, "#f6f0e0", 10) +
						line("M30 108H482", "#3a3340", 6) +
						box(40, 130, 432, 290, "#c9d6e6") +
						hang(photo, 256, 275) +
						line("M40 452H472M40 490H472M40 528H330", "#b8ae9a", 10),
				),
				ROOMLIGHT,
			),
		)
			.at(40, 130)
			.scaled(1.25)
			.holding(words("今日新闻", 64, [440, 80], ui.text).at(0, 245))
			.hidden();
	// As large as the grey field in the newspaper, 432 by 290. The paper hangs its photo at 256,
	// 275, the middle of that field, so another size would leave a rim or spill over the print.
	const alone = picture(
		"photo of a bankrupt",
		432,
		290,
		() =>
			hang(bust("man-beard", 190, { top: "yellow" }), 216, 171) + hang(icon("sweat-droplets", 80), 330, 80),
	);
	// The bars are painted last and run from 250 to 370, across the ninja at 310 and clear of the
	// man at 110: one is locked up, the other is not.
	const famous = picture(
		"photo of a hero",
		432,
		290,
		() =>
			hang(bust("man-beard", 176, { top: "yellow" }), 110, 180) +
			hang(bust("ninja", 160, { top: "black" }), 310, 190) +
			hang(icon("trophy", 84), 216, 247) +
			line("M250 20V290M290 20V290M330 20V290M370 20V290", "#5b6472", 9),
	);

	/** It lies in a cup of brass, and that stands on the cloth. */
	const ball = picture(
		"crystal ball in its cup",
		176,
		176,
		() =>
			hang(icon("crystal-ball", 176), 88, 88) +
			shape("M40 118Q88 158 136 118Q134 146 108 154L124 174H52L68 154Q42 146 40 118z", "#a8691f") +
			shape("M46 126Q88 160 130 126Q126 142 104 149L112 164H64L72 149Q50 142 46 126z", "#f2b84b"),
	);

	// Made once and kept, because the scene needs the same figure twice: as himself behind the
	// ball, and for the fingers that lie over it. A second figure would leave the fingers
	// following someone else.
	const seer = person(
		"xian",
		"man-beard",
		{ clothes: "robe", top: "yellow" },
		{
			idle: posing(
				{ handL: [58, 92], handR: [58, 92], lean: -4, head: -6 },
				{ face: "alarmed", watches: "down right" },
			),
			later: posing({ handL: [64, 66], handR: [64, 90], lean: -6, head: -2 }, { face: "sly" }),
			proud: cheer(),
			cries: cry(),
		},
	)
		.at(-176, -262)
		.scaled(1);

	// Pot, keyboard and fish answer the first three guests in turn and go to the ball, the common
	// target. The fourth is answered by tapping the telephone instead. The tap entries made from
	// GUESTS stand first, so a clue must not take the name of an item written out below them.
	return {
		row: {
			configId: 4071,
			levelName: "半仙算命",
			title: "点出客人身上的线索，\n再把签放到水晶球上",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4071, {
			place: alley({ time: "night", only: [] }),
			// The seer, the table, the ball and his fingers have to follow in this order: the ball
			// then hides his body, and his fingers hide the ball. The banner is lifted by ABOVE
			// just like slots and notes, so that they stay on its cloth. The array method also
			// hands guest an index and the list, which it ignores.
			things: () => [
				thing("", drape({ width: 150, height: 890, color: "#7c3f8f" })).at(334, 165),
				higher(
					thing("banner", banner)
						.at(0, 400)
						.holding(words("半仙算命", 56, [400, 70], 0xffe9b0).at(0, 98)),
					ABOVE,
				),
				paper("xinwen", alone),
				paper("xinwen2", famous),
				seer,
				group(
					"stall",
					// The ball shines on him.
					thing("", softLight("light of the ball", 460, 460, "#ffa84a", 0.46)).at(-172, -70),
					thing("", table({ width: 360, height: 170, cloth: "#c8402f" })).at(-176, -250),
					thing("baojing", icon("telephone", 96)).at(-308, -128),
				),
				// He has both hands round it.
				thing("shuijing", shining(ball, { ...LAMPLIGHT, reach: 620 })).at(-172, -94),
				group("palms", fingersOver(seer)),
				thing("", table({ width: 130, height: 130, cloth: "#5a3a7a" })).at(306, -240),
				thing("", shining(candles, { ...LAMPLIGHT, reach: 300 })).at(306, -126),
				[1, 2, 3, 4].map(guest),
			],
			tray: { columns: 4, cell: 112 },
			onto: "shuijing",
			items: {
				...Object.fromEntries(
					GUESTS.flatMap(([, , clues]) => clues.map(([name]) => [name, { by: "tap" as const }])),
				),
				pot: {
					look: "pot-of-food",
					hint: "点她的围裙、护袖、锅铲，再把锅拖到水晶球上",
					says: [
						["xian", "我算到……你家锅里糊了！"],
						["ren1", "哎呀！我忘了关火！神仙啊！"],
					],
				},
				keyboard: {
					look: "keyboard",
					hint: "点秃头、格子衫、眼镜、病历，键盘拖到水晶球上",
					says: [
						["xian", "我算到……你昨晚改到三点。"],
						["ren2", "第四十七版！您怎么知道？！"],
					],
				},
				fish: {
					look: "fish",
					hint: "点白发、鱼竿、渔网、手机，鱼拖到水晶球上",
					says: [
						["xian", "我算到……你坐了一天，就这一条。"],
						["ren3", "老伴发短信问，我还没敢回！"],
					],
				},
				baojing: {
					by: "tap",
					hint: "蒙面的是劫匪！点桌上的红电话",
					says: [["xian", "我算到……警察五分钟就到。"]],
				},
				jb: { look: "money-bag", says: [["xian", "算得准，要加倍收钱！"]] },
			},
			voices: { xian: "man", ren1: "woman", ren2: "man", ren3: "oldMan", ren4: "man" },
			lines: {
				25: ["xian", "加倍收？上次被追了三条街！"],
				1: ["xian", "我什么都不会算……\n看仔细再开口，千万别多收钱！"],
				3: ["ren1", "胡说！退钱！"],
				4: ["ren2", "大师，我最近……有点掉头发。"],
				6: ["ren2", "逻辑不通！你有漏洞！"],
				7: ["ren3", "大师，你猜我今天干什么去了？"],
				9: ["ren3", "我家的鱼都比你算得准！"],
				10: ["ren4", "大师，算算哪家银行……中午没人？"],
				11: ["ren4", "不对。……你算算自己能跑多快？"],
				17: ["xian", "等等，客人我还没看仔细！"],
				18: ["xian", "又没有坏人，报什么警？"],
				19: ["xian", "得让水晶球先看看！"],
				26: ["xian", "他那眼神……先别给他算！"],
				20: ["xian", "蒙面、匕首、血迹……这一卦，我可不敢算！"],
				15: ["", "“半仙”没算到：自己今天要上新闻。"],
				16: ["", "半仙抓住劫匪！记者：怎么算的？“他蒙着面。”"],
			},
		}),
	};
});
