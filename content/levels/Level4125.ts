/*
 * Builds a level in which eight guests are dragged to the hosts that suit them, spread over three
 * halls. The callback first draws pictures and sets up small helpers, then returns the data row,
 * the card and the scene made by itemScene. Figures, items, voices and spoken lines refer to one
 * another by plain string names, so a renamed figure has to be renamed wherever it appears.
 * HALL_OF links the guests' part: it types their names, sets where they wait and names an area for
 * the hall of each.
 */
import { Level4125 } from "../../game/subLevelCode4/Level4125";
import { byHandle } from "../kit/byHandle";
import {
	adore,
	change,
	cheer,
	FOLDED_ARMS,
	type HeadName,
	hop,
	keeping,
	kneel,
	type Look,
	laugh,
	type Motions,
	posing,
	pulledDown,
	shake,
	still,
	walk,
} from "../kit/figures";
import { fading } from "../kit/gradients";
import { grip } from "../kit/handle";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { hauntedRoom } from "../kit/places";
import { at, disc, drawing, hang, line, markup, picture, shape, stand, times } from "../kit/shapes";
import { softLight } from "../kit/shining";
import { effect } from "../kit/sounds";
import { board, carpet, curtain, gravestone, painting, table, wallClock, windowFrame } from "../kit/things";
import { kettle } from "../kit/things/utensils";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { area, type Thing, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

/**
 * The pictures are made here, ahead of the scene, and used by name further down. In a drawing,
 * what is added later lies on top. Their numbers often follow a curve: the fifth heart of the
 * garland hangs at x 44 + 4 * 84 = 380, where the sine is zero, so it stays at y 30, close to the
 * string's high middle at 20.
 */
export default level(Level4125, () => {
	/** It falls to both sides of a face; the comb with its roses sits on top. */
	const veil = picture(
		"veil",
		200,
		240,
		() =>
			shape(
				"M100 16Q8 14 4 226q12 12 24 0t24 0Q44 84 100 66Q156 84 148 226q12 12 24 0t24 0Q192 14 100 16z",
				"#ffffff",
			) +
			line("M28 214Q30 90 74 48M172 214Q170 90 126 48", "#dfe6f5", 5) +
			times(5, (i) =>
				disc(52 + i * 24, 40 - 16 * Math.sin((i * Math.PI) / 4), 14, i % 2 ? "#ffb3c7" : "#ff7aa5"),
			),
	);
	/** Without a face in it one sees its back. */
	const emptyVeil = (size: number) =>
		picture("empty veil", 200 * size, 240 * size, () =>
			at(
				0,
				0,
				shape("M100 40Q30 50 40 200q20 16 40 0t40 0t40 0Q170 50 100 40z", "#d3dbee") + markup(veil),
				size,
			),
		);
	// The same size as the clock that hangs on the wall at eleven, so only the hands seem to
	// change when a motion shows this one instead.
	const midnight = wallClock({ size: 170, hour: 12 });
	// The stone has the same 160 by 200 as the one standing in the hall. The picture is 270 high,
	// which leaves 70 above the stone for the flower. The motions turns, blooms and loves all show
	// it, so the stone keeps its flower while it shakes.
	const blooming = picture(
		"blooming stone",
		170,
		270,
		() => stand(gravestone({ width: 160, height: 200 }), 85, 270) + hang(icon("sunflower", 110), 85, 56),
	);

	/** Held low, so that the snout stays free. */
	const lowBook = picture("book held low", 90, 190, () => hang(icon("open-book", 84), 45, 146));
	/** It flies above whoever holds its string. */
	const onString = picture(
		{ name: "balloon on a string", held: grip() },
		330,
		760,
		() => line("M165 380Q156 250 218 148", "#3f63e0", 5) + hang(icon("balloon", 160), 262, 80),
	);

	/** A tall window with the full moon in it. */
	const moonWindow = drawing({ name: "window with the moon", window: "dim", shines: null }, 420, 560, () => {
		// T mirrors the control point before it: (20, 20) reflected in (210, 20) gives (400, 20),
		// so both halves of the arch match. Starting at 20 leaves a frame 20 wide at the sides and
		// the top, and none at the foot.
		const arch = "M20 560V210Q20 20 210 20T400 210V560z";
		// The order matters: frame, sky, halo, moon, spots, and the bars last so that they cross
		// the moon. The halo reaches from x 64 to 364, well inside the pane's 20 to 400, so it
		// needs no clipping.
		return (
			shape("M0 560V210Q0 0 210 0T420 210V560z", "#2a1d4d") +
			fading(
				[
					[0, "#33408f"],
					[1, "#8d86d8"],
				],
				(fill) => shape(arch, fill),
			) +
			disc(214, 226, 150, "#fff3c02a") +
			disc(214, 226, 118, "#fff0bf") +
			disc(180, 190, 20, "#f0dca0") +
			disc(252, 246, 28, "#f0dca0") +
			disc(204, 284, 13, "#f0dca0") +
			line("M210 20V560M20 330H400", "#2a1d4d", 11)
		);
	});

	/** For those who are still looking. */
	const garland = picture(
		"garland of hearts",
		760,
		130,
		() =>
			line("M0 0Q190 130 380 20Q570 130 760 0", "#e0b56a", 6) +
			times(9, (i) =>
				hang(
					icon(i % 2 ? "heart-suit" : "sparkling-heart", 66),
					44 + i * 84,
					30 + 44 * Math.abs(Math.sin(((44 + i * 84) * Math.PI) / 380)),
				),
			),
	);

	// Spread into the motions of nearly all figures. Keys written after the spread win, so a
	// figure can replace one of these. The gravestone doesn't take them, as its own loves has to
	// show the flower.
	const loves = { loves: adore(), delighted: cheer() };
	/** The middles of the castle's three halls. */
	const [FIRST, SECOND, THIRD] = [-750, 0, 750];
	// Each guest has the hall in which the matching host stands: the frog is in FIRST because
	// gong_zhu is. Move a host to another hall and the guest's entry must follow, along with the
	// area marked beside that host.
	const HALL_OF = {
		zombie: FIRST,
		student: FIRST,
		frog: FIRST,
		pilot: SECOND,
		granny: SECOND,
		librarian: SECOND,
		cat: THIRD,
		vampire: THIRD,
	};
	// Taken from the keys above, so a misspelt name in guest or beast doesn't compile. A new key
	// still needs its figure in things and its entry in items.
	type Guest = keyof typeof HALL_OF;
	/** Guests wait outside the picture; the first one comes closest to us. */
	const waiting = (name: Guest, guest: Thing) => {
		// Goes by the name, not by the order in HALL_OF or in things, where the student is listed
		// earlier.
		const isFirst = name === "zombie";
		// The result is dropped, so this counts on at and scaled changing the guest itself. The
		// zombie starts at x -750 - 600 = -1350, beyond the room's left edge at -1200; the cat
		// starts at 750 - 600 = 150.
		guest.at(HALL_OF[name] - 600, isFirst ? -440 : -490).scaled(isFirst ? 1.4 : 0.95);
		// Guests start hidden. The name given here has to equal the guest's key in items, which
		// says whom to drag it onto.
		return draggable(guest.hidden(), name);
	};
	// For guests with a human figure. Later spreads win: what is passed in more replaces a shared
	// motion of the same name, and otherwise adds to it, as the zombie's kneeling idle does.
	const guest = (name: Guest, head: HeadName, look: Look, more: Motions = {}) =>
		waiting(name, person(name, head, look, { walk: walk(), ...loves, ...more }));
	// The same for guests made from an animal icon, all with one size and one colour of legs.
	// Skins come last, so the vampire passes an empty object for more to reach them; his bat skin
	// takes away legs and shadow.
	const beast = (name: Guest, what: IconName, more: Motions = {}, skins = {}) =>
		waiting(
			name,
			animal(name, what, { size: 265, legs: "#3a3340" }, { walk: walk(), ...loves, ...more }, skins),
		);
	// A small mark for a spot next to a host, found by its composed name, so host must be spelt
	// like the figure. For zhu, at x -560, the mark lies at -750 + 96 = -654. The bride's is set
	// lower because she stands lower.
	const beside = (host: string, x: number, y = -320) => area(`beside ${host}`, x, y, 20, 20);
	// Makes a new thing at each call, as one thing can't hang in three places.
	const nightWindow = (x: number) =>
		thing("", windowFrame({ time: "night", width: 180, height: 240 })).at(x, 320);

	// Items come in three kinds. Guests have onto, the host they belong to, and their hint names
	// the gift first where the host needs one. Gifts have a look and a place, but neither hint nor
	// onto. The clock is just tapped. Spoken lines are keyed by number, so their order in the
	// table means nothing, but a changed number breaks whoever asks for it.
	return {
		row: {
			configId: 4125,
			levelName: "古堡相亲夜",
			title: "八位客人来相亲！\n先补上主人缺的，再送人",
			time: 180,
			tipType: "E",
		},
		card: { at: [-750, -50], width: 900, after: 3 },
		...itemScene(Level4125, {
			place: hauntedRoom({ width: 2400, only: ["web"] }),
			opensAt: [FIRST, 0],
			// Listed from the carpets and walls to the hosts and on to the guests. Garlands are
			// 760 wide but 750 apart, so they overlap by 10 and leave no gap; the third ends at
			// 1130, and the fourth covers the rest up to the room's edge at 1200.
			things: () => [
				[FIRST, SECOND, THIRD].map((x) =>
					thing("", carpet({ width: 640, height: 230, color: "#b8324e" })).at(x, -330),
				),
				[FIRST, SECOND, THIRD, THIRD + 750].map((x) => thing("", garland).at(x, 478)),
				Object.entries(HALL_OF).map(([name, x]) => area(`hall of ${name}`, x, 0, 20, 20)),
				thing("", painting({ motif: "free", width: 170, height: 210, ground: "#b7a6d0" }))
					.holding(thing("", icon("ghost", 130)))
					.at(FIRST - 268, 330)
					.scaled(0.8),
				// The moon is behind the two who have waited longest.
				thing("", moonWindow)
					.at(FIRST - 14, 238)
					.scaled(0.84),
				thing("", table({ width: 190, height: 130, cloth: "#a83a5a" })).at(SECOND + 255, -466),
				// It is seen from its own part of the hall, not from the middle: mirrored, it shows its front alone.
				thing("", table({ width: 130, height: 90, cloth: "#a83a5a" }))
					.at(FIRST + 298, -412)
					.scaled(-1, 1),
				thing("", board({ width: 204 })).at(FIRST + 267, 276),
				thing("", softLight("candlelight on the couple", 860, 900, "#ffc98a", 0.75)).at(FIRST, -130),
				nightWindow(SECOND - 230),
				thing("", painting({ motif: "free", width: 170, height: 210, ground: "#9c86b8" }))
					.holding(thing("", icon("black-cat", 120)))
					.at(SECOND + 40, 320),
				nightWindow(SECOND + 260),
				nightWindow(THIRD - 240),
				moving("chuanglian", curtain({ width: 230, height: 620, color: "#a83a5a" })).at(THIRD + 240, -150),
				person(
					"xin_niang",
					"woman",
					{ clothes: "gown", top: "#fff0b8", bottom: "#fff0b8", skin: "grey", face: "cross" },
					{
						...loves,
						idle: posing({ ...FOLDED_ARMS, lean: 4, head: 5 }, { watches: "left", face: "cross" }),
					},
					{ ready: { hat: pulledDown(veil, 70), face: "shy" } },
				)
					.at(FIRST - 212, -372)
					.scaled(1.42),
				animal(
					"zhu",
					"pig-face",
					{ size: 270, legs: "#c4577a" },
					{ ...loves, idle: laugh() },
					{
						ready: { wears: lowBook },
					},
				)
					.at(FIRST + 190, -112)
					.scaled(0.82),
				person(
					"gong_zhu",
					"princess",
					{ clothes: "gown", top: "purple", bottom: "pink", face: "scared" },
					{
						...loves,
						idle: posing({ handL: [40, 178], handR: [20, 90], lean: -9, head: -6 }, { watches: "down left" }),
					},
					{ ready: { holds: icon("diya-lamp", 120), holdsIn: "left", face: "happy" } },
				)
					.at(FIRST + 292, -116)
					.scaled(0.76),
				person("nv_wu", "woman-mage", { clothes: "robe", top: "black", hair: "grey", face: "cross" }, loves, {
					ready: { holds: onString, face: "happy" },
				})
					.at(SECOND - 245, -190)
					.scaled(0.95),
				animal("wei_lian", "ghost", { size: 280 }, loves).at(SECOND + 10, -160),
				moving("mu_bei", gravestone({ width: 160, height: 200 }), {
					turns: change({ shows: blooming }),
					blooms: still({ shows: blooming }),
					loves: shake({ shows: blooming }),
				})
					.at(SECOND + 215, -185)
					.scaled(1.3),
				animal(
					"lao_shu",
					"mouse-face",
					{ size: 250, legs: "#6d6088" },
					{
						...loves,
						clings: posing(
							{ handL: [70, 250], handR: [70, 280], legL: -34, legR: 30, crouch: 26 },
							{ face: "scared" },
						),
					},
					{ ready: { hat: icon("butterfly", 90) }, up: { shadow: false } },
				).at(THIRD - 245, -190),
				moving("zhong", wallClock({ size: 170, hour: 11 }), {
					idle2: shake({ shows: midnight }),
					strikes: still({ shows: midnight }),
				}).at(THIRD, 250),
				// Before the hem of her dress.
				beside("xin_niang", FIRST - 104, -384),
				beside("zhu", FIRST + 96),
				beside("gong_zhu", FIRST + 262),
				beside("nv_wu", SECOND - 150),
				beside("wei_lian", SECOND + 70),
				beside("mu_bei", SECOND + 300),
				beside("lao_shu", THIRD - 120),
				area("beside chuanglian", THIRD + 290, 150, 20, 20),
				// He hangs there upside down: his words stand beside him.
				area("bat on the curtain", THIRD + 280, 84, 130, 140).inSight(),
				area("up the curtain", THIRD + 215, 240, 20, 20),
				area("below the curtain", THIRD + 165, -250, 20, 20),
				guest("student", "man-student", { clothes: "shirt", top: "sky" }),
				// A groom, and late.
				guest(
					"zombie",
					"man-curly-hair",
					{
						clothes: "suit",
						top: "brown",
						skin: "green",
						hair: "grey",
						holds: byHandle(icon("wilted-flower", 130), 0, 0.34),
						holdsIn: "left",
						knees: "left",
					},
					{
						idle: keeping(kneel({ face: "desperate" }), {
							handL: [136, 190],
							handR: [30, 116],
							lean: 5,
							head: 8,
							free: { glance: "up left", fixed: true },
						}),
					},
				),
				beast("frog", "frog"),
				guest("pilot", "man-pilot", { clothes: "uniform", top: "navy" }),
				guest("granny", "old-woman", { clothes: "apron", top: "orange" }),
				guest("librarian", "woman-curly-hair", { clothes: "frock", top: "teal", holds: icon("books", 100) }),
				beast("cat", "cat-face", { hungry: hop({ face: "happy" }) }),
				beast("vampire", "man-vampire-light", {}, { bat: { what: "bat", legs: undefined, shadow: false } }),
			],
			items: {
				zombie: {
					onto: "xin_niang",
					hint: "右边小桌上的头纱给新娘，再把绿脸新郎拖给她",
					says: "一百年了，你还是这么……绿。",
				},
				student: {
					onto: "zhu",
					hint: "架子上的书给小猪，再把学生拖给他",
					says: "终于有人夸我有内涵，不是有肉！",
				},
				frog: { onto: "gong_zhu", hint: "架子上的灯给公主，再把青蛙拖给她", says: "绿是绿了点……眼睛真大！" },
				pilot: { onto: "nv_wu", hint: "气球给女巫，再把机长拖给她", says: "机长，今晚我带你飞！" },
				granny: {
					onto: "wei_lian",
					hint: "把奶奶拖给小幽灵，他俩认识",
					says: "奶奶！我就来看看，没相亲！",
				},
				librarian: {
					onto: "mu_bei",
					hint: "桌上的水壶给墓碑，再把抱着书的姑娘拖给它",
					says: "……（他说，他愿意）",
				},
				cat: {
					onto: "lao_shu",
					hint: "蝴蝶给老鼠，再把猫拖给她",
					says: "你看我的眼神……是喜欢，还是饿了？",
				},
				vampire: {
					onto: "chuanglian",
					hint: "点一下墙上的钟，再把吸血鬼拖到窗帘上",
					says: "还是窗帘最懂我。晚安！",
				},
				sha_lian: { look: emptyVeil(0.55), at: [FIRST + 298, -318], says: "戴上头纱，看不出我三百岁了吧？" },
				shu: { look: "closed-book", at: [FIRST + 200, 330], says: "让我看看……《红烧肉大全》？！" },
				deng: { look: icon("diya-lamp", 120), at: [FIRST + 300, 344], says: "亮了！原来是你在呱呱叫？" },
				qi_qiu: { look: icon("balloon", 150), at: [SECOND - 90, 180], says: "气球比扫帚稳，还不掉毛！" },
				shui_hu: { look: kettle(), at: [SECOND + 255, -352], says: "咕嘟咕嘟……（开花了）" },
				hu_die: { look: icon("butterfly", 120), at: [THIRD - 100, 130], says: "蝴蝶结！还会自己扇风！" },
				zhong: { by: "tap" },
			},
			voices: {
				xin_niang: "ghost",
				zhu: "boy",
				gong_zhu: "girl",
				nv_wu: "oldWoman",
				wei_lian: "ghost",
				mu_bei: "ghost",
				lao_shu: "girl",
				zombie: "monster",
				student: "man",
				frog: "animal",
				pilot: "man",
				librarian: "woman",
				cat: "man",
				vampire: "man",
				granny: "oldWoman",
			},
			lines: {
				1: ["zombie", "我的新娘呢？我只迟到了一百年。"],
				2: ["student", "我不看长相，只找有文化的！"],
				3: ["frog", "呱！我是王子！真的！有证的！"],
				4: ["pilot", "我什么都不怕，就怕堵车。会飞的有吗？"],
				5: ["librarian", "我想找个话少的，越少越好。"],
				6: ["cat", "我想找个好吃的……不，好看的！"],
				7: ["vampire", "困死了！哪儿有黑的地方？"],
				8: ["vampire", "十二点！下班，现原形！"],
				23: effect("bell", "4125_clock"),
				30: ["xin_niang", "没戴头纱，我不见人！"],
				31: ["zhu", "他要有文化的……我只会哼哼。"],
				32: ["gong_zhu", "灯那么高，照不着他！谁在呱呱叫？"],
				33: ["nv_wu", "我扫帚断了，飞不起来！"],
				34: ["mu_bei", "……（渴得说不出话）"],
				35: ["lao_shu", "等等！我连个蝴蝶结都没有！"],
				37: ["lao_shu", "他流口水了！！"],
				38: ["vampire", "嘘！这儿客满了。"],
				41: ["zhu", "先帮新娘吧，我还在洗脸。"],
				42: ["gong_zhu", "等我的客人来了再点，灯油很贵的！"],
				43: ["nv_wu", "还没到我呢。九百年都等了。"],
				44: ["mu_bei", "……（等我的客人来了再说）"],
				45: ["lao_shu", "等我的客人来了，我再打扮！"],
				46: ["granny", "我找我孙子！一到晚上就飘没影了！"],
				51: ["xin_niang", "我等了一百年，不是等这个！"],
				52: ["zhu", "不合我胃口。对，我也有不吃的。"],
				53: ["gong_zhu", "这个不行，我可是公主！"],
				54: ["nv_wu", "这个？变成青蛙我都嫌费劲。"],
				55: ["wei_lian", "我来看热闹的！……可别让我奶奶找着。"],
				56: ["lao_shu", "这个比我还大，我害怕！"],
				57: ["xin_niang", "站了一百年，脚都麻了，走不动！"],
				58: ["granny", "相亲？我不相亲！我来管我家孩子。"],
				36: ["vampire", "我这么重，窗帘会断的！几点了？"],
			},
		}),
	};
});
