/*
 * Sets up a library in which readers are fed in secret, each hungry for what his book brings to
 * mind, while one man listens. Pictures are built first, then the motions that wear or hold them,
 * then the scene. reader turns the subject of a book into a set of motions, and the scene merges
 * it with what acts gives for the same person. Names such as nan1 or nv3 join a figure to his
 * acts, voice and lines, so they have to agree throughout. Going by the hints, the recorder must
 * reach nan before the two loud items are given.
 */
import { Level4208 } from "../../game/subLevelCode4/Level4208";
import {
	adore,
	drink,
	eat,
	type Face,
	type Look,
	laugh,
	type Motions,
	motion,
	nod,
	rage,
	shock,
	sleep,
	sneak,
	swing,
	think,
	watching,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { study } from "../kit/places";
import { at, box, disc, line, markup, picture, recolored, resized, shape, times } from "../kit/shapes";
import { air } from "../kit/sounds";
import { longArm } from "../kit/things";
import { level } from "../level";
import { dimmed } from "../scene/dimmed";
import { grabber } from "../scene/grabber";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * Pictures nest by way of markup: recorder is drawn once and set into lullaby, shifted by (14,
 * 106), so a change to it shows in both. reads swings the head about lean and keeps both hands at
 * the height high. reader calls it twice: idle takes the whole look, fed takes just wears. So the
 * boy with the bitten book loses the scrap from his mouth once he is fed, but keeps the book. A
 * reader without a look of his own wears a book about his subject.
 */
export default level(Level4208, () => {
	/** One hears it as soon as somebody has it. */
	const loud = (what: IconName) =>
		picture(
			`loud ${what}`,
			100,
			96,
			() =>
				at(4, 10, markup(icon(what, 80))) +
				line("M78 22Q86 30 80 40M86 12Q100 28 90 48", "#f0562e", 5) +
				line("M16 22Q8 30 14 40", "#f0562e", 5),
		);
	/** In it, milk is ink. */
	const inkBottle = picture(
		"ink bottle full of milk",
		80,
		90,
		() =>
			box(26, 2, 28, 20, "#2b3a5c", 5) +
			box(6, 20, 68, 68, "#c9dcee", 14) +
			box(12, 34, 56, 48, "#ffffff", 9) +
			box(16, 44, 48, 26, "#3c5a9a", 4) +
			shape("M40 47Q50 58 40 66Q30 58 40 47z", "#ffffff"),
	);
	/** Among the pencils nobody looks at it twice. */
	const pencilPot = picture(
		"pencil pot with a drumstick",
		96,
		130,
		() =>
			at(6, 14, markup(icon("pencil", 62)), 1, -8) +
			at(30, 0, markup(icon("poultry-leg", 78)), 1, 0) +
			box(16, 62, 64, 66, "#4f8f86", 8) +
			box(16, 62, 64, 12, "#77b8ad", 6),
	);
	/** A cassette turns in it. */
	const recorder = picture(
		"tape recorder",
		110,
		90,
		() =>
			line("M22 18V6H88V18", "#5b6b82", 7) +
			box(0, 16, 110, 74, "#d9574a", 10) +
			box(8, 24, 94, 40, "#fff3df", 6) +
			box(14, 30, 82, 28, "#3a3340", 4) +
			disc(36, 44, 10, "#ffffff") +
			disc(74, 44, 10, "#ffffff") +
			disc(36, 44, 4, "#3a3340") +
			disc(74, 44, 4, "#3a3340") +
			times(5, (i) => box(10 + i * 19, 70, 14, 12, i ? "#fff3df" : "#ffcf4a", 3)),
	);
	/** It plays on the table behind him. */
	const lullaby = picture(
		"tape recorder with a lullaby",
		140,
		200,
		() =>
			// On its strap, round his neck.
			line("M32 118Q38 50 56 6M108 118Q102 50 84 6", "#5b6b82", 7) +
			at(14, 106, markup(recorder)) +
			at(
				84,
				30,
				recolored(markup(icon("musical-notes", 56)), () => "#ffe27a"),
			),
	);
	/** Everybody will notice it. */
	const smelly = picture(
		"smelly cheese",
		94,
		96,
		() =>
			line("M20 40Q10 30 20 18Q30 10 20 2M48 36Q38 26 48 14Q56 6 50 0", "#7fb83c", 7) +
			at(6, 24, markup(icon("cheese-wedge", 72))) +
			at(66, 4, markup(icon("fly", 26))),
	);
	/** Nobody has ever been hit with it: he only leans on it. */
	const rod = picture(
		"iron rod",
		20,
		330,
		() =>
			box(0, 0, 20, 330, "#5b6b82", 9) +
			box(4, 8, 5, 314, "#c9d3df", 2) +
			box(0, 14, 20, 12, "#d9a441", 3) +
			box(0, 304, 20, 12, "#d9a441", 3),
	);
	/** Held below the chin. */
	const book = (about: IconName) =>
		picture(
			`book of ${about}`,
			150,
			190,
			() =>
				shape("M0 66Q40 52 75 68Q110 52 150 66V186Q110 176 75 190Q40 176 0 186z", "#8a4a3c") +
				shape("M8 66Q44 56 75 74Q106 56 142 66V176Q106 166 75 182Q44 166 8 176z", "#fff8e8") +
				line("M75 76V180", "#dccfb4", 4) +
				at(23, 73, markup(icon(about, 104))),
		);
	/** Pigs are tasty, on paper, too. */
	const bitten = picture("bitten book", 150, 190, () => {
		// A piece of a path, not a whole one: it goes on from where the outline stands, at x 38 or
		// 34, and ends at (118, 60), where the next curve starts. Cover and page both use it, so
		// their torn edges match. It passes through (56, 82), (78, 99) and (104, 84), and the fold
		// has to start below the deepest of these.
		const bite = "Q40 82 56 82Q58 104 78 99Q98 106 104 84Q122 80 118 60";
		// The page is 8 narrower than the cover on either side. Compared with a whole book, the
		// fold starts at 104 instead of 76 and the icon shrinks from 104 to 84, which makes room
		// for the bite. The pig is still centred on the fold: 33 + 42 = 75. The outer size stays
		// 150 by 190, as for the other books.
		return (
			shape(`M0 66Q20 58 38 60${bite}Q134 60 150 66V186Q110 176 75 190Q40 176 0 186z`, "#8a4a3c") +
			shape(`M8 66Q24 62 34 63${bite}Q132 62 142 66V176Q106 166 75 182Q44 166 8 176z`, "#fff8e8") +
			line("M75 104V180", "#dccfb4", 4) +
			at(33, 96, markup(icon("pig-face", 84)))
		);
	});
	/** The rest of the page hangs out of his mouth. */
	const scrap = picture("page between the teeth", 100, 250, () => {
		// The ragged lower edge, walked from right to left: x falls from 80 to 20 while y jumps
		// between 226 and 242. It has to follow the upper right corner, and the z after it closes
		// the shape back to the upper left one.
		const torn = "L80 228L70 238L61 228L50 242L39 229L29 237L20 226";
		// The dark layer begins at x 26 and the light one at 29, yet both end in the same tear, so
		// the rim thins from 3 to nothing on the way down. The dark red line comes after the paper
		// and covers its upper edge. Nothing is drawn above about y 170; cutting off that empty
		// part would change the size of the picture that overHead receives.
		return (
			shape(`M26 174L74 174${torn}z`, "#cdb98f") +
			shape(`M29 174L71 174${torn}z`, "#fff8e8") +
			line("M26 174H74", "#8f3a3a", 7) +
			line("M34 190H66M32 206H68", "#b9a98c", 4)
		);
	});
	/** Those who read quietly sit behind it. */
	const longTable = picture(
		"long reading table",
		900,
		300,
		() =>
			box(0, 20, 900, 280, "#b5794c") +
			times(8, (i) => box(12 + i * 112, 52, 100, 230, "#a66b42", 6)) +
			box(0, 0, 900, 26, "#e8b07c", 5) +
			box(0, 26, 900, 10, "#8f5a36"),
	);
	/** For two who are still small. */
	const desk = picture("reading desk", 270, 180, () =>
		[
			box(12, 16, 246, 164, "#9c6238"),
			box(30, 40, 100, 130, "#b5794c", 6),
			box(142, 40, 100, 130, "#b5794c", 6),
			box(0, 0, 270, 24, "#e8b07c", 6),
			box(0, 20, 270, 7, "#7d4d2b", 3),
		].join(""),
	);
	/** Raised from his fist. */
	const finger = picture(
		"raised finger",
		40,
		120,
		() => box(11, 2, 17, 66, "#f3c09a", 8) + box(14, 6, 11, 15, "#ffe3cf", 5),
	);
	/** One hand before his mouth: not a sound. The other one is on his knee. */
	const hushes = watching(
		"down left",
		motion(3, { face: "cross", thing: finger }, (share, _, length) => ({
			handL: [70, 22],
			handR: [8, 158],
			lean: 13,
			clings: true,
			head: 6 + 3 * swing(share, length, 3),
		})),
	);
	/** Holds what he reads. */
	const reads = (face: Face, high: number, lean: number, look: Look) =>
		motion(2.4, { face, look }, (share, _, length) => ({
			handL: [68, high],
			handR: [68, high],
			head: lean + 3 * swing(share, length, 2.4),
		}));
	/** Everybody reads about what he is hungry for, and shows it in a way of his own until he has it. */
	const reader = (
		about: IconName,
		face: Face,
		high = 62,
		lean = 0,
		look: Look = { wears: book(about) },
	): Motions => ({
		idle: reads(face, high, lean, look),
		fed: reads("content", high, lean, { wears: look.wears }),
		idle3: nod,
		smells: shock({ thing: smelly }),
	});

	return {
		row: {
			configId: 4208,
			levelName: "图书馆偷吃",
			title: "看什么书，就馋什么！\n偷偷喂饱，别让管理员听见",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4208, {
			place: study({ seed: 6, without: ["desk"] }),
			// The order decides who covers whom: the four readers at the long table come before
			// it, the two at the desk before theirs, and nan, the boy and the grabber after
			// dimmed. reader is spread after acts, so its idle, fed, idle3 and smells win over
			// keys of the same name, while the rest of acts stays. A negative first scale mirrors
			// nan1 and nv2. nan takes no acts; his last argument gives him the lullaby under
			// luyinji, the key of the item.
			things: (acts) => [
				motto("知识就是食粮"),
				person("nan1", "man", { top: "green" }, { ...acts("nan1"), ...reader("rooster", "sly", 62, 7) })
					.at(-318, 96)
					.scaled(-0.65, 0.65),
				person(
					"nan2",
					"man-curly-hair",
					{ top: "navy" },
					{ ...acts("nan2"), ...reader("cow-face", "loving") },
				)
					.at(24, 100)
					.scaled(0.65),
				person(
					"nv1",
					"woman",
					{ clothes: "frock", top: "red" },
					{ ...acts("nv1"), ...reader("bubbles", "friendly", 62, 2) },
				)
					.at(-206, 96)
					.scaled(0.65),
				person(
					"nv2",
					"old-woman",
					{ clothes: "robe", top: "purple" },
					{ ...acts("nv2"), ...reader("sheaf-of-rice", "content", 62, 8) },
				)
					.at(-90, 96)
					.scaled(-0.65, 0.65),
				thing("", longTable).at(0, -4),
				person(
					"nv3",
					"girl",
					{ clothes: "frock", top: "pink" },
					{ ...acts("nv3"), ...reader("shortcake", "loving", 62, 4) },
				)
					.at(-312, -212)
					.scaled(0.68),
				person(
					"nan4",
					"man-red-hair",
					{ top: "sky" },
					{ ...acts("nan4"), ...reader("potato", "tearful", 62, -8) },
				)
					.at(-196, -206)
					.scaled(0.65),
				thing("", desk).at(-256, -234),
				dimmed(150, 420),
				// It leans on the table behind him.
				thing("tiegun", rod).turned(-5).at(124, -126),
				person(
					"nan",
					"man-beard",
					{ clothes: "suit", top: "grey" },
					{
						idle: hushes,
						idle1: laugh({ face: "asleep" }),
						idle2: sleep,
						idle4: rage,
						idle5: eat({ thing: icon("dumpling", 84), side: "left", face: "asleep" }),
					},
					{ luyinji: { wears: resized(lullaby, 0.73) } },
				)
					.at(270, -272)
					.scaled(1.34),
				person(
					"nan3",
					"boy",
					{ top: "orange" },
					{
						...acts("nan3"),
						...reader("pig-face", "stuffed", 84, 0, { wears: bitten, hat: overHead(scrap) }),
					},
				)
					.at(-12, -290)
					.scaled(1.08),
				grabber(longArm("#f8c8a4", "smooth", "#a9adb8")),
			],
			tray: {},
			items: {
				bacon: {
					look: "bacon",
					plays: sneak({ thing: icon("bacon", 80) }),
					hint: "培根给看小猪书的男孩",
					says: "肉干夹在书里，当书签。越看越香。",
				},
				milk: {
					look: "glass-of-milk",
					plays: drink({ thing: inkBottle }),
					hint: "牛奶给看奶牛书的卷发叔叔",
					says: "温牛奶装进墨水瓶……写作文用的，真的。",
				},
				strawberry: {
					look: "strawberry",
					plays: eat,
					hint: "草莓给看蛋糕书的女孩",
					says: "脸红？书太好看！",
				},
				fries: {
					look: loud("french-fries"),
					plays: laugh,
					hint: "先把录音机给管理员，再把薯条给看土豆书的",
					says: "咔嚓！他睡着了。",
				},
				dumpling: {
					look: "dumpling",
					plays: adore,
					hint: "饺子给看麦子书的奶奶",
					says: "书里写“一个饱满的故事”，嗯，猪肉馅。",
				},
				drumstick: {
					look: "poultry-leg",
					// His hand is behind his neighbour.
					lands: { at: [-342, 196], size: 110, look: pencilPot },
					plays: think,
					hint: "鸡腿给看公鸡书的叔叔",
					says: "鸡腿插在笔筒里，一点也看不出来。",
				},
				cup: {
					look: loud("cup-with-straw"),
					plays: drink,
					hint: "先把录音机给管理员，再把汽水给看泡泡书的",
					says: "噗滋——嗝！……他呼噜都没停，没事。",
				},
				luyinji: {
					look: recorder,
					onto: "nan",
					plays: sleep,
				},
				cheese: { look: smelly, onto: "nv1", says: [["nan", "这味道……谁把袜子夹书里了？！"]] },
			},
			voices: {
				nan: "oldMan",
				nan1: "man",
				nan2: "man",
				nan3: "boy",
				nan4: "man",
				nv1: "woman",
				nv2: "oldWoman",
				nv3: "girl",
			},
			lines: {
				23: ["nv1", "（小声）这么臭，全馆都会闻见！"],
				1: ["nan", "嘘！不许说话！\n“咔嚓”“噗滋”我全听得见！"],
				2: ["nan1", "（小声）这书把我看饿了……肚子叫算说话吗？"],
				10: ["nan", "呼……嘘……给我也……留一口……"],
				13: ["nan", "吧唧吧唧……嘘！谁在吃？……是我。"],
				15: ["nan1", "（小声）我这本讲大公鸡。"],
				16: ["nv1", "（小声）我这本讲泡泡。"],
				17: ["nan2", "（小声）我这本讲奶牛。"],
				18: ["nv2", "（小声）我这本讲麦子。"],
				19: ["nan3", "（小声）我这本讲小猪。"],
				20: ["nv3", "（小声）我这本讲草莓蛋糕。"],
				21: ["nan4", "（小声）我这本讲土豆。"],
				11: ["nan", "谁在咔嚓？！我的耳朵是全市第一！"],
				22: ["nan", "谁在“噗滋——嗝”？！我的耳朵是全市第一！"],
				12: air("4208_lullaby", "lullaby", "box"),
			},
		}),
	};
});
