/*
 * Builds a gym scene in which a woman poses with odd things while her coach takes photos. The
 * pictures come first, because several are used twice: in the tray, and again in her hand, on her
 * body or on the floor. `itemScene` receives the place, the things, the items and the spoken
 * lines, and ties them together by name. An item names its look, the motion it sets off, where it
 * lands and what is said. Ten of the items carry a hint, and ten hidden photos hang on the
 * strings.
 */
import { Level4201 } from "../../game/subLevelCode4/Level4201";
import {
	adore,
	cheer,
	dance,
	eat,
	headphones,
	keeping,
	kneel,
	posing,
	rage,
	shake,
	shiver,
	sit,
	sweat,
} from "../kit/figures";
import { between, grip } from "../kit/handle";
import { type IconName, icon } from "../kit/icons";
import { gym } from "../kit/places";
import { at, box, disc, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { dustbin, perfume, tape } from "../kit/things";
import { binBag } from "../kit/things/cleaners";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { on } from "../scene/landing";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { nearer } from "../scene/tall";
import { area, group, thing } from "../scene/thing";

/**
 * The pictures are made once here and shared by the scene and the items below. The returned object
 * holds `row` first and then whatever `itemScene` gives, which would win if both had the same key.
 */
export default level(Level4201, () => {
	// One pair, worn in three places: in her look `erji`, in her dance, and on the coach's head
	// when he `asks`. They must be the same picture, since he is meant to have got hers.
	const HEADPHONES = headphones();
	// The cup starts at x 130 and the box ends at 150, so they overlap by 20 and look like one
	// order. The coach holds it in his motion `asks`.
	const TAKEAWAY = picture(
		{ name: "takeaway", held: between(0.24, 0.4) },
		300,
		170,
		() => at(0, 20, markup(icon("takeout-box", 150))) + at(130, 0, markup(icon("bubble-tea", 150))),
	);
	/** Its lens looks at her, its screen at him: she is on it already. */
	const seenFromAside = picture(
		"phone from the side",
		74,
		108,
		() =>
			box(56, 14, 12, 24, "#2b3040", 4) +
			box(64, 18, 6, 14, "#9fd4f2", 3) +
			shape("M14 14Q14 6 22 5L54 0Q62 0 62 8V100Q62 108 54 108L22 103Q14 102 14 94z", "#2b3040") +
			shape("M19 15L50 8V100L19 93z", "#bfe6f7") +
			shape("M24 93V72Q34 58 45 72V98z", "#ff7aa5") +
			disc(35, 48, 12, "#3a2a2a") +
			oval(35, 51, 8, 9, "#ffdcbf"),
	);
	/** As heavy as a spoon. */
	const dumbbell = picture(
		{ name: "smallest dumbbell", held: grip() },
		92,
		44,
		() =>
			box(20, 17, 52, 10, "#f7d3e4", 4) +
			box(6, 4, 18, 36, "#ff6fa8", 7) +
			box(68, 4, 18, 36, "#ff6fa8", 7) +
			box(9, 8, 5, 22, "#ffc0da", 2) +
			box(71, 8, 5, 22, "#ffc0da", 2),
	);
	/** Two black balloons on a stick. */
	const weights = picture(
		{ name: "barbell of balloons", held: grip() },
		200,
		100,
		() =>
			// The bar sticks out, or they would pass for sunglasses.
			line("M6 52H194", "#8b8fa0", 12) +
			[50, 150].map((x) => oval(x, 50, 32, 43, "#d9434e") + oval(x - 11, 34, 7, 13, "#f59aa0")).join("") +
			shape("M40 98L50 90L60 98zM140 98L150 90L160 98z", "#d9434e"),
	);
	// Both versions have the same size, so the machine does not jump when `4201_6` swaps in the
	// one with shoes for half a second. The shoes end at y 218 and 220 while the belt begins at
	// 206, which makes them stand on it and not float above it.
	const treadmill = (shoes: boolean) =>
		picture(`treadmill ${shoes}`, 250, 249, () =>
			[
				line("M214 230L190 60", "#8b8fa0", 14),
				box(140, 40, 90, 46, "#33415c", 10),
				box(156, 52, 58, 20, "#7fd8be", 4),
				box(6, 214, 238, 34, "#5b6b82", 12),
				box(16, 206, 200, 14, "#33415c", 7),
				shoes
					? at(40, 134, markup(icon("running-shoe", 84))) + at(104, 146, markup(icon("running-shoe", 74)))
					: "",
			].join(""),
		);
	/** A long loop of rubber, and how it sits round her waist. */
	const BAND = picture(
		"elastic band",
		130,
		84,
		() =>
			line(
				"M24 14Q65 34 106 14Q126 10 122 34Q118 66 96 70Q65 52 34 70Q12 66 8 34Q4 10 24 14z",
				"#2f9e7a",
				15,
			) + line("M24 12Q65 32 106 12", "#7fe0bd", 5),
	);
	// The tray shows the loose `BAND`; this one takes its place when the item lands on her. The
	// light line runs 6 below the upper edge with the same bend, so a change to one curve needs
	// the same change in the other.
	const tightBand = picture(
		"tight elastic band",
		170,
		70,
		() => shape("M5 8Q85 32 165 8L162 34Q85 62 8 34z", "#2f9e7a") + line("M9 14Q85 38 161 14", "#7fe0bd", 4),
	);
	// Both the tray and her shaking hand use this picture, so she holds exactly what was dragged.
	// Its item has no hint and no landing place.
	const GUN = picture(
		{ name: "massage gun", held: grip(0, 0.3) },
		120,
		120,
		() =>
			disc(17, 34, 17, "#ff6fa8") +
			box(28, 27, 18, 14, "#aab4c2", 3) +
			box(40, 10, 74, 48, "#3a4157", 18) +
			box(72, 46, 30, 70, "#3a4157", 12) +
			box(78, 66, 18, 40, "#56607c", 7) +
			disc(96, 34, 8, "#7fd8be"),
	);
	// Used for the item and also for the hidden thing `qiu`, which is scaled by 1.25 to about 188
	// across. The gym is asked to leave out its own ball, or there would be two.
	const ball = picture(
		"gym ball",
		150,
		150,
		() =>
			disc(75, 75, 72, "#5087ff") +
			line("M10 52Q75 84 140 52M10 98Q75 130 140 98", "#3a66cc", 7) +
			oval(48, 38, 18, 11, "#a9c4ff"),
	);
	/** What her friends will see: a kind of sport for each of her ten tricks. */
	const SPORTS: readonly IconName[] = [
		"woman-lifting-weights-light",
		"woman-kneeling-light",
		"woman-dancing-light",
		"woman-running-light",
		"woman-climbing-light",
		"woman-cartwheeling-light",
		"woman-swimming-light",
		"woman-in-steamy-room-light",
		"woman-in-lotus-position-light",
		"woman-surfing-light",
	];
	/** They hang on strings. */
	const string = picture(
		"string for photos",
		760,
		60,
		() => line("M8 8Q380 96 752 8", "#f4ead8", 5) + disc(8, 8, 7, "#8a5a35") + disc(752, 8, 7, "#8a5a35"),
	);
	// A peg sits 48 above the point where its photo hangs, near the upper edge of a picture 106
	// high. The pegs are not hidden, so they wait on the string before there are photos.
	const peg = picture(
		"clothes peg",
		14,
		34,
		() => box(0, 0, 14, 34, "#c98752", 4) + box(0, 14, 14, 5, "#8a5a35"),
	);
	// The sport goes into the name as well, so the ten photos count as different pictures. The
	// white border is 8 wide at the top and the sides and 16 at the bottom, like a printed
	// snapshot.
	const photo = (sport: IconName) =>
		picture(
			{ name: `photo of ${sport}`, tells: true },
			116,
			106,
			() =>
				box(0, 0, 116, 106, "#ffffff", 8) +
				box(8, 8, 100, 82, "#ffe1a8", 4) +
				at(16, 8, markup(icon(sport, 82))),
		);
	// Gives the place of photo `i`, counted from 0, within the group `photos`. Photo and peg both
	// call it, so they cannot drift apart.
	const hung = (i: number) => {
		// The column counted from the middle one: -2, -1, 0, 1, 2, and then again for the second
		// row.
		const aside = (i % 5) - 2;
		// The square lifts the outer photos along the sagging string: by 9 next to the middle and
		// by 36 at the ends. Photo 0 comes to [-268, 78], photo 7 to [0, -74] and photo 9 to [268,
		// -38]. The two rows are 116 apart, as are the two strings.
		return [aside * 134, (i < 5 ? 42 : -74) + 9 * aside ** 2] as const;
	};
	// Degrees, matched to `SPORTS` by index, so both lists need the same length. An eleventh sport
	// would find no tilt here, and `hung` would put it exactly on top of photo 5.
	const TILTS = [-9, -2, -2, 7, 8, -5, -8, 3, 3, 10];
	/** Creases and a yellow string: it was a bag. */
	const creases = picture(
		"creases of a bin bag",
		150,
		150,
		() =>
			line("M10 12Q75 34 140 12", "#f5b730", 9) +
			line("M66 22Q44 44 60 56M80 22Q106 40 96 58", "#f5b730", 6) +
			line("M30 50Q18 90 34 140M62 74Q54 110 66 146M112 56Q126 96 112 142M88 80Q96 112 86 146", "#6b6376", 5),
	);
	// Strips go in two columns, at x 28 and 80, and three rows, at y 25, 63 and 101. Each is drawn
	// around its own middle, so a turn does not move it. Strip 3, the right one of the second row,
	// is turned by 14; the coach's line about a crooked piece speaks of it.
	const sixPack = picture("six strips of tape", 110, 130, () =>
		times(6, (i) =>
			at(
				28 + (i % 2) * 52,
				25 + Math.floor(i / 2) * 38,
				box(-23, -14, 46, 28, "#f5b730", 5) + box(-19, -10, 38, 20, "#ffe39a", 3),
				1,
				i === 3 ? 14 : 0,
			),
		),
	);

	// A key in `items` is also the name of what is dragged, tapped or swiped. `nvhsheng`, `her
	// head`, `her arm` and `shou_ji` have no tray picture and point at areas of the scene, so
	// renaming an area means renaming its item. The pose for `gangling` repeats her idle stance
	// except for the right hand, the face and the load, which keeps her feet and left arm still.
	// Three entries in `lines` are sounds and have no speaker.
	return {
		row: {
			configId: 4201,
			levelName: "健身三分钟",
			title: "健身三分钟，拍照两小时！\n帮她不练也像练过",
			time: 180,
			tipType: "E",
			isAi: 1,
		},
		...itemScene(Level4201, {
			place: gym({ without: ["mirror", "treadmill", "ball"], wall: "#cfe4ea", time: "day" }),
			// `acts` gives a person the motions that come from the items. It is spread first, so a
			// motion written below it wins over one with the same name. The photos are named `1`
			// to `10`, one more than their index. The coach is mirrored by the scale of -1, and
			// the gym leaves out its own treadmill because `pao_bu_ji` stands there instead.
			things: (acts) => [
				motto("今天不练，明天再练", "red"),
				group(
					"photos",
					[104, -12].map((y) => thing("", string).at(0, y + 8)),
					SPORTS.map((sport, i) =>
						thing(`${i + 1}`, photo(sport))
							.at(...hung(i))
							.turned(TILTS[i])
							.hidden(),
					),
					SPORTS.map((_, i) => thing("", peg).at(hung(i)[0], hung(i)[1] + 48)),
				).at(0, 404),
				moving("pao_bu_ji", treadmill(false), {
					"4201_6": shake({ shows: treadmill(true), length: 0.5 }),
				}).at(-44, -196),
				nearer(
					person(
						"nan",
						"man-bald",
						{ clothes: "sporty", top: "red", build: "tall", holds: seenFromAside },
						{
							...acts("nan"),
							idle: posing(
								{ handL: [14, 98], handR: [118, 176], crouch: 30, lean: -10, head: 10 },
								{ watches: "up left", mouth: "frown" },
							),
							"4201_14": rage(),
							asks: posing({ head: 6 }, { face: "content", thing: TAKEAWAY, look: { hat: HEADPHONES } }),
						},
					)
						.at(250, -256)
						.scaled(-1, 1),
					1.06,
				),
				thing("la_ji_tong", dustbin(true)).at(-308, -182).above(1),
				// What he takes the photos with.
				area("shou_ji", 82, 5, 80, 150),
				thing("qiu", ball).at(-164, -165).scaled(1.25).hidden(),
				nearer(
					person(
						"nv",
						"woman",
						{ clothes: "sporty", top: "pink", bottom: "black", shoes: "white" },
						{
							...acts("nv"),
							idle: posing(
								{ handL: [62, 46], handR: [158, 268], lean: 8, head: 8, legL: -20, legR: 22 },
								{ face: "winking", thing: dumbbell },
							),
						},
						{
							erji: { hat: HEADPHONES },
							xie: { shoes: "#635994" },
							dai_zi: { clothes: "tunic", top: "black", wears: creases },
						},
					)
						.at(-160, -253)
						.scaled(1.28),
				),
				on("nv", area("nvhsheng", -150, -26, 260, 277)),
				// Whoever puts her shoes back on her feet has given her nothing.
				on("nv", area("her", -160, 85, 250, 410)),
				on("nv", area("her head", -190, 160, 250, 250)),
				on("nv", area("her arm", -10, 130, 140, 220)),
			],
			tray: { columns: 5 },
			speaker: "nv",
			items: {
				gangling: {
					look: weights,
					plays: posing(
						{ handL: [62, 46], handR: [172, 250], lean: 8, head: 8, legL: -20, legR: 22 },
						{ face: "straining", thing: weights },
					),
					lands: { at: [96, -222], size: 124 },
					hint: "红球杠铃给她，举重！",
					says: "二百斤！……别吹，是气球。",
				},
				nvhsheng: {
					by: "down",
					plays: kneel,
					hint: "按住她，手指往下划：深蹲",
					says: "深蹲一个！拍到了吗？",
				},
				jinmoqiang: {
					look: GUN,
					plays: shiver({ thing: GUN }),
					says: "哒哒哒哒……停、停、停不下来——！",
				},
				erji: {
					look: "headphone",
					plays: dance({ look: { hat: HEADPHONES } }),
					hint: "摘下她的耳机，给教练",
					says: "教练，你听听这个！",
				},
				yundongxie: {
					look: "running-shoe",
					onto: ["pao_bu_ji", "her"],
					hint: "脱下她的鞋，拖到跑步机上",
					says: "鞋先替我跑五公里。",
				},
				nvshengbao: {
					look: "handbag",
					plays: sweat,
					lands: { at: [-86, 84], size: 114, on: "nv", part: "handL" },
					hint: "手提包给她，沉得很",
					says: "负重训练！包里全是口红。",
				},
				hanbao: { look: "hamburger", plays: eat, says: "我就闻一下……啊呜！" },
				tanlidai: {
					look: BAND,
					plays: shiver(),
					lands: { look: tightBand, at: [12, 107], size: 101, on: "nv" },
					hint: "绿色弹力带给她，显瘦",
					says: "弹力带一勒，我有腰了！",
				},
				jiaodai: {
					look: tape(),
					plays: adore(),
					lands: { look: sixPack, at: [0, 179], size: 99, on: "nv" },
					hint: "黄色胶带给她，有妙用",
					says: "贴六条！六块腹肌！",
				},
				lajidai: {
					look: binBag(),
					at: [-307, -117],
					plays: sweat,
					hint: "垃圾桶里的黑袋子给她，当运动服",
					says: "套上垃圾袋，站着就出汗！",
				},
				yujiaqiu: {
					look: ball,
					plays: sit({ face: "straining", thing: null }),
					hint: "蓝色大球给她，坐着练",
					says: "坐在球上，也叫练核心！",
				},
				"her head": { by: "down", plays: kneel },
				"her arm": { by: "down", plays: kneel },
				shou_ji: { by: "tap" },
				xiangshui: {
					look: perfume(),
					// The bag on her arm stays at her side.
					plays: keeping(cheer(), { handL: [62, 46] }),
					lands: { look: "sweat-droplets", at: [77, 277], size: 86, on: "nv", part: "body" },
					hint: "粉色香水给她，喷两下",
					says: "没汗？喷两下。看，香汗淋漓！",
				},
			},
			voices: { nv: "woman", nan: "man" },
			lines: {
				34: ["nv", "汉堡？今天拍的是健身！"],
				33: ["nv", "筋膜枪？一开我就抖，全拍糊！"],
				1: ["nv", "教练，别练！先拍十张照！"],
				4: ["nan", "没对上焦，再蹲三十个。"],
				7: ["nan", "动次打次！……你说什么？拍？好好好！"],
				10: ["nv", "八十支，够开店了。"],
				13: ["nv", "快拍！我……喘不过气……"],
				15: ["nan", "有一块贴歪了。"],
				19: ["nan", "照片全删！两千个深蹲，现在开始！"],
				20: ["nv", "十张全发！配文：“自律给我自由”！"],
				21: ["nan", "……那这份外卖是谁的？"],
				1002: effect("whistle", "4201_whistle"),
				1003: effect("spray", "4201_oil"),
				1004: effect("hit", "4201_weights"),
				22: ["nv", "能拿的都拍了……我身上还有什么？"],
				35: ["nan", "镜头对着呢！让她动一动！"],
				37: ["nan", "再来一组！再来一组！"],
				36: ["nv", "胳膊都举酸了！腿倒是闲着。"],
				31: ["nan", "我只管拍，东西给她！"],
			},
		}),
	};
});
