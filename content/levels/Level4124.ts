/*
 * Sets up a stairwell in which a man takes one load after another, most of it hung from a pole.
 * The first half draws the pictures, the poses and, through `hung`, the things on strings. The
 * returned object places them and says what each item looks like and where it may be dropped. Much
 * of what he will carry is in the scene from the start but hidden, so an item in the tray and its
 * counterpart on the pole are separate things. Positions depend on each other: strings on the
 * pole, hoop halves on the man, curtain on the window.
 */
import { Label, type Picture } from "../../engine";
import { Level4124 } from "../../game/subLevelCode4/Level4124";
import { breathe, cheer, handsOn, keeping, posing, shake, shiver, shock, sweat } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { pile } from "../kit/pile";
import { doorFront, stairs } from "../kit/places";
import { at, box, disc, line, markup, picture, shape, times } from "../kit/shapes";
import { barbell, crate, dumbbell, signboard, sofa, tyre } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { area, group, Thing, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * `BELOW_ALL` serves two poses, so his hands keep to the same points of the load whether his knees
 * give way or not. Move the load and these points have to follow.
 */
export default level(Level4124, () => {
	/** What he owns, with a hand on each side of it. */
	const BELOW_ALL = { left: [-216, 139], right: [-46, 131] } as const;
	/** All of it at once, and his knees give way. */
	const buckles = handsOn(
		posing({ crouch: 40, lean: 7, head: -6, legL: -26, legR: 22 }, { face: "straining" }),
		BELOW_ALL,
	);

	/** It goes round the load both ways. */
	const rope = picture("rope round it all", 360, 600, () =>
		["#7a5230", "#e3b878"]
			.map((color, i) => line("M28 508Q176 538 334 508M182 216V586", color, i ? 7 : 12))
			.join(""),
	);
	// Each entry gives what, where, how large and, if need be, how far it is turned; later ones
	// lie over earlier ones. The rope is last so that it goes round everything. Its canvas is 360
	// by 600 like that of the pile, and it is placed at the centre, 180, 300, at its own width, so
	// its coordinates are those of the pile.
	const household = pile(
		"all that he owns",
		360,
		600,
		["guitar", 306, 470, 200, -24],
		[sofa({ width: 340, height: 190, color: "#ff6f4f" }), 180, 505, 340],
		["television", 100, 428, 170],
		[crate({ width: 140, height: 136, color: "#f2a23c" }), 250, 430, 144],
		[crate({ width: 250, height: 90, color: "#4fb0c8" }), 172, 306, 250],
		["books", 130, 212, 136],
		["potted-plant", 134, 124, 124],
		[rope, 180, 300, 360],
	);
	// Reaches from -313 to 313 when placed at 0, which leaves room beyond the outermost strings at
	// -238 and 240.
	const pole = picture(
		"pole",
		626,
		26,
		() => box(0, 4, 626, 18, "#75808f", 9) + box(20, 6, 586, 5, "#c9d2dc", 3),
	);
	/** The same in the tray, where it would be a hair. */
	const shortPole = picture(
		"short pole",
		120,
		120,
		() => line("M12 108L108 12", "#75808f", 20) + line("M14 102L102 14", "#c9d2dc", 6),
	);
	// The same path twice at the same width: first all pink, then yellow in dashes of 40 with gaps
	// of 60, so the pink shows through as stripes.
	const ring = (path: string) =>
		line(path, "#ff7aa5", 17) +
		`<path d="${path}" fill="none" stroke="#ffe27a" stroke-width="17" stroke-dasharray="40 60"/>`;
	// Both run from 15 to 315 and differ only in the sweep flag: 1 goes over the top, 0 along the
	// bottom. As 300 is twice the radius of 150, each is exactly half of the ellipse and the two
	// close without a gap.
	const [FAR, NEAR] = ["M15 50A150 36 0 0 1 315 50", "M15 50A150 36 0 0 0 315 50"];
	// Whole, for the tray, where nobody stands in it.
	const hoop = picture("hoop", 330, 100, () => ring(FAR) + ring(NEAR));
	/** Round his belt: one half is behind him. */
	const farHoop = picture("far half of the hoop", 330, 100, () => ring(FAR));
	// Has the same canvas as the far half and is placed at the same point, -110, -128, but later
	// in the list than the man. That is how he comes to stand inside the hoop; move both halves
	// together.
	const nearHoop = picture("near half of the hoop", 330, 100, () => ring(NEAR));
	/** The house across the street has what this one lacks. */
	const outlook = picture(
		{ name: "window to the house with a lift", tells: true, furnishes: true },
		270,
		240,
		() =>
			box(30, 24, 210, 192, "#ffffff", 8) +
			box(42, 36, 186, 168, "#a9e0f7", 3) +
			box(58, 58, 154, 146, "#f2b56b") +
			times(
				4,
				(i) => box(68, 108 + i * 25, 22, 16, "#fff3c8", 2) + box(180, 108 + i * 25, 22, 16, "#fff3c8", 2),
			) +
			// Its glass shaft, with a cabin on its way up.
			box(104, 102, 62, 102, "#5f7f96") +
			box(110, 102, 50, 102, "#c9eefb") +
			box(114, 122, 42, 46, "#e0463f", 4) +
			line("M135 126V164", "#ffd0b8", 4) +
			box(18, 214, 234, 18, "#d8e2ec", 5) +
			line("M10 13H260", "#8a5a35", 10) +
			disc(9, 13, 9, "#c98f4e") +
			disc(261, 13, 9, "#c98f4e"),
	);
	/** It hangs from its left end, to which it is drawn. */
	const drape = picture({ name: "drawn curtain", furnishes: true }, 232, 206, () => {
		// Seven scallops from right to left, because the outline comes down the right side first.
		// The first goes from 232 to 198.8 with its lowest pull at 215.4; the seventh ends at
		// -0.4, practically the left edge.
		const hem = times(7, (i) => `Q${215.4 - i * 33.2} 208 ${198.8 - i * 33.2} 194`);
		// The rings come first, so the cloth hides their lower rims. They share the step of 33.2
		// with the scallops and the folds. There are seven dark folds but six light ones, since a
		// seventh would fall at 231.2, on the very edge.
		return (
			times(
				7,
				(i) => `<circle cx="${16 + i * 33.2}" cy="8" r="7" fill="none" stroke="#f2b84b" stroke-width="4"/>`,
			) +
			shape(`M0 14Q116 22 232 14V194${hem}z`, "#ef6a5a") +
			times(7, (i) => shape(`M${8 + i * 33.2} 18h12q8 90 -2 178h-14q8 -90 4 -178z`, "#d24a44")) +
			times(6, (i) => line(`M${32 + i * 33.2} 22q5 84 -1 166`, "#ff9a86", 4))
		);
	});
	// For the tray only; once on him, `weights` is shown in its stead. The tie is drawn last, over
	// the seam of neck and bag.
	const sack = picture(
		"sandbag",
		100,
		110,
		() =>
			box(12, 22, 76, 86, "#d9b98a", 26) + box(34, 4, 32, 26, "#c49a62", 8) + line("M30 30H70", "#8a5a35", 7),
	);
	/** As runners wear them, who want to become strong. */
	const weights = picture("sandbags on both legs", 130, 50, () =>
		[4, 74]
			.map(
				(x) =>
					box(x, 2, 52, 46, "#c49a62", 14) +
					box(x + 3, 5, 46, 38, "#d9b98a", 12) +
					box(x, 19, 52, 11, "#8a5a35", 3) +
					box(x + 20, 16, 12, 17, "#ffd24a", 3),
			)
			.join(""),
	);
	/** It comes with its lead. */
	const onLead = picture(
		"dog on its lead",
		150,
		130,
		() => at(20, 0, markup(icon("dog", 130))) + line("M58 72Q26 84 22 104T4 122", "#e0463f", 7),
	);
	/** It is on the pole at once. */
	const hangs = posing(
		{ handL: [112, 117], handR: [112, 117] },
		{ face: "laughing", thing: null, carries: true },
	);
	// Shared by the window and its curtain. The curtain is anchored at its left end, so it is
	// placed 116, half its width of 232, to the left, and covers -148 to 84 around the same
	// centre.
	const WINDOW = { x: -32, y: 380 };
	/** Where it all has to go. */
	const upstairs = picture(
		{ name: "sign to the sixth floor", tells: true },
		196,
		104,
		() =>
			box(0, 0, 196, 104, "#2f6f78", 14) +
			box(6, 6, 184, 92, "#3f8c96", 10) +
			line("M158 82V28M138 46L158 24L178 46", "#fff0c2", 11),
	);
	/** Something on a string. */
	const hung = (name: string, what: IconName | Picture, x: number, drop: number) => {
		// A name becomes an icon of 104; a picture keeps the size it was made with.
		const look = typeof what === "string" ? icon(what, 104) : what;
		// The canvas grows by `drop` for the string, which runs on to the middle of the object and
		// is then covered by it. So no gap shows above a round or narrow thing, and a drop of 0,
		// as for the tyre, still works.
		const onString = picture(
			`hung ${look.name}`,
			look.width,
			look.height + drop,
			() => line(`M${look.width / 2} 0V${drop + look.height / 2}`, "#7a4a21", 6) + at(0, drop, markup(look)),
		);
		// Things are placed by their centre, so half the height is taken off to keep the upper end
		// of each string at -12, within the bar of the pole. With a total height of 174 the centre
		// comes to -99.
		return thing(name, onString)
			.at(x, -12 - (look.height + drop) / 2)
			.hidden();
	};

	// An item without its own `onto` may be dropped on the man, on his load or along the pole; the
	// curtain names itself instead. `xigua` and `tielian` are also the names of his skins, so keep
	// item and skin alike.
	return {
		row: {
			configId: 4124,
			levelName: "绝不走第二趟",
			title: "六楼，没电梯！\n他非要一趟搬完",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4124, {
			place: stairs({ without: ["window"] }),
			// The order of the list is the order of drawing: load, pole and far hoop come before
			// the man, hung things and near hoop after him. `acts("nan")` is spread first, so the
			// poses written after it win where a key occurs twice. In `4124_14` and `4124_15` lean
			// and legs are held at 0, as the sandbags would not follow a moving leg.
			things: (acts) => [
				motto("一步一个脚印", "blue"),
				thing("", upstairs)
					.at(262, 452)
					.holding(words("6楼", 54, [120, 70], 0xfff0c2).at(-28, 0)),
				thing("", outlook)
					.at(WINDOW.x, WINDOW.y)
					.holding(words("电梯", 34, [150, 40], 0xd8322c).at(0, 40)),
				thing("chuang-lian", drape)
					.anchor(0, 0.5)
					.at(WINDOW.x - 116, WINDOW.y + 8),
				group(
					"sixth",
					thing("", doorFront({ without: ["lamp", "plants"] })),
					thing("", signboard({ width: 190, height: 100, style: "plaque" }))
						.at(0, 470)
						.holding(new Thing("").size(150, 60).tinted(0xffffff).with(Label, { text: "6楼", size: 48 })),
				).hidden(),
				// He holds it over his head until he has a better idea.
				thing("jia_dang", household).at(-116, 344).scaled(0.7).turned(-5).inSight(),
				thing("tie_gun_zi", pole).at(0, -8).hidden(),
				area("along the pole", 0, -40, 600, 150).hidden(),
				thing("hoop behind", farHoop).at(-110, -128).hidden(),
				person(
					"nan",
					"man-beard",
					{ clothes: "tshirt", top: "sky" },
					{
						...acts("nan"),
						"4124_4": cheer(),
						idle: buckles,
						idle2: breathe({ face: "happy" }),
						idle3: handsOn(posing({ crouch: 6 }, { face: "straining" }), BELOW_ALL),
						idle4: sweat(),
						idle5: shiver({ face: "straining" }),
						// What is tied to his legs stays there.
						"4124_14": keeping(shock({ face: "laughing" }), {
							handL: [96, 250],
							handR: [96, 250],
							lean: 0,
							legL: 0,
							legR: 0,
						}),
						"4124_15": keeping(shock(), { lean: 0, legL: 0, legR: 0 }),
					},
					{
						xigua: { hat: icon("watermelon", 170) },
						tielian: { wears: icon("chains", 120) },
					},
				).at(-110, -255),
				hung("gang-lin(4124_3", barbell(), -238, 6),
				hung("lun-tai(4124_2", tyre(), 240, 0),
				hung("shui-tong(4124_6", "bucket", -165, 70),
				hung("ya-ling(4124_7", dumbbell(), 180, 75),
				hung("chui-zi", "hammer", -102, 52),
				thing("hu-la-quan(4124_4", nearHoop).at(-110, -128).hidden(),
				moving("gou-sheng", onLead, { barks: shake({ sound: "bark" }) })
					.at(104, -252)
					.inSight()
					.hidden(),
			],
			tray: { columns: 5 },
			speaker: "nan",
			// The whole pole takes what he carries.
			onto: ["nan", "jia_dang", "along the pole"],
			items: {
				tiegunzi: {
					plays: hangs,
					look: shortPole,
					hint: "铁棍给他，先有地方挂",
					says: "铁棍上肩！男人，一趟就够！",
				},
				gangling: {
					plays: hangs,
					look: barbell(),
					hint: "长杠铃给他，挂左边",
					says: "杠铃挂左边！健身卡，退了！",
				},
				hulaquan: {
					plays: hangs,
					look: hoop,
					hint: "呼啦圈给他，套腰上",
					says: "呼啦圈套腰上！看，不占手！",
				},
				luntai: {
					plays: hangs,
					look: tyre(),
					hint: "轮胎给他，挂右边",
					says: "轮胎挂右边，平衡！我学过物理。",
				},
				shuitong: {
					plays: hangs,
					look: "bucket",
					hint: "水桶给他，别洒了",
					says: "桶里还有水？没事，路上喝。",
				},
				yaling: {
					plays: hangs,
					look: dumbbell(),
					hint: "短哑铃给他，练练手",
					says: "哑铃买了三年，今天第一次举。",
				},
				xigua: { look: "watermelon", hint: "西瓜给他，头顶还空着", says: "西瓜放头上！谁也别喊我低头！" },
				shadai: {
					plays: hangs,
					look: sack,
					lands: { at: [0, 44], size: 118, on: "nan", part: "body", look: weights },
					hint: "米色沙袋给他，绑腿上",
					says: "沙袋绑腿上！……我搬家为什么要带沙子？",
				},
				chuizi: {
					plays: hangs,
					look: "hammer",
					hint: "锤子给他，工具得带齐",
					says: "锤子！它一晃，打我一下。",
				},
				gou: {
					plays: hangs,
					look: icon("dog", 150),
					at: [272, -192],
					hint: "地上的小狗拖给他，也算行李",
					says: "狗也要搬！……它说它负责加油。",
				},
				chuanglian: {
					by: "tap",
					onto: "chuang-lian",
					hint: "小狗给了他，再点一下红窗帘",
					says: "看看外面……对面那栋，有电梯？！",
				},
				jia_dang: { by: "tap" },
				tielian: {
					plays: hangs,
					look: "chains",
					hint: "铁链给他，脖子还空着",
					says: "铁链当项链！……有点喘。",
				},
			},
			voices: { nan: "man" },
			lines: {
				1: ["nan", "走两趟？我这辈子没走过第二趟！"],
				3: ["nan", "六楼！到了！我就说一趟……"],
				4: ["nan", "钥匙呢？……在楼下车里。"],
				30: ["nan", "没有铁棍，我挂哪儿？挂耳朵上？"],
				32: ["nan", "这堆我扛着呢！剩下的，都给我！"],
				33: ["nan", "狗老盯着窗帘……外面有什么？"],
				34: ["nan", "都齐了！……走之前，我想看看外面。"],
				31: ["nan", "先抱狗！窗帘一开，它就追猫去了！"],
			},
		}),
	};
});
