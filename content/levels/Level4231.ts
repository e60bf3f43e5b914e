/*
 * Describes a palace room in which telltale things are to be covered or exchanged by dragging
 * something else onto them. The drawings are made first; then one object goes back to level, with
 * the texts and the card written out and the rest made by spotScene. The parts are tied together
 * by names: the onto of a spot repeats the name under which a thing stands in the room, and
 * improves gives that thing its look before and after. The woman's changes go another way, through
 * the named looks listed with her, which swap what she wears.
 */
import { Level4231 } from "../../game/subLevelCode4/Level4231";
import { combined } from "../kit/combined";
import { adore, breathe, cheer, comeIn, eat, portrait, posing, shock } from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { palace } from "../kit/places";
import { at, box, disc, line, markup, oval, picture, resized, shape, stand } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bed, curtain, door, longArm, painting, shelf, table, windowFrame } from "../kit/things";
import { curledCat } from "../kit/things/cat";
import { consortHat, emperorHat } from "../kit/things/court";
import { quilt } from "../kit/things/quilt";
import { rag } from "../kit/things/rag";
import { ragDoll } from "../kit/things/ragDoll";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { animal, person } from "../scene/people";
import { exchanged, improves, spotScene } from "../scene/spotScene";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

/**
 * Runs when level calls it. Several drawings are built out of earlier ones, so the order of the
 * constants counts: knitting needs desk, and onBelly needs both padded and cat.
 */
export default level(Level4231, () => {
	/** Everybody sees whose child that will be. */
	const fatBaby = combined(
		painting({ width: 140, height: 150, motif: "free" }),
		[portrait("baby", 92, { face: "laughing" }), 0, -16],
		[emperorHat, 0, 36, 0.36],
	);
	// Later strokes cover earlier ones. The stick starts at y 40, but the drum of radius 30 round
	// y 32 hides it down to y 62, and hides the upper ends of the cords too. The beads, of radius
	// 6 at x 6 and x 78, just touch both edges of the 84 wide picture.
	const rattle = picture(
		"rattle drum",
		84,
		110,
		() =>
			line("M42 40V106", "#a8622f", 9) +
			line("M18 34L6 54M66 34L78 54", "#c98f4e", 4) +
			disc(6, 56, 6, "#f2c45a") +
			disc(78, 56, 6, "#f2c45a") +
			disc(42, 32, 30, "#d9404a") +
			disc(42, 32, 22, "#fff0d2") +
			disc(42, 32, 8, "#d9404a"),
	);
	// The bar takes up 12 of the 140 units of height; the rest is room for what hangs from it.
	// Both looks of "yi_fu" use this same rail, so nothing but the clothes changes.
	const rail = picture("clothes rail", 130, 140, () => box(20, 4, 90, 12, "#7a4526", 6));
	// A hanger and a shirt in one piece, so that a single offset puts both on the rail.
	const babyShirt = combined(
		picture("hanger", 110, 110, () => line("M55 0V20L20 44H90L55 20", "#a8734a", 6)),
		[icon("t-shirt", 66), 0, 8],
	);
	// Shared by both looks of the window. The nappies stay in the second look as well, and the
	// curtain, 200 wide against 190 here, is laid over them.
	const pane = windowFrame({ width: 190, height: 190 });
	// The line sags from y 12 at its ends to y 21 in the middle. The cloths follow it: the outer
	// two start at y 18, the middle one at 18 + 5 = 23.
	const nappies = picture(
		"nappies on a line",
		190,
		120,
		() =>
			line("M0 12Q95 30 190 12", "#b98a5a", 5) +
			[14, 74, 134]
				.map((x, i) => shape(`M${x} ${18 + (i % 2) * 5}h44l-4 66q-18 10 -36 0z`, "#ffffff"))
				.join(""),
	);
	// What lies inside is drawn before the body, whose upper edge at y 48 hides the lower end of
	// it: the grapes, 56 high from y 2, reach down to y 58. With full set, fruit takes the place
	// of the hood. The flag is part of the name, so the two drawings have different names.
	const cradle = (full: boolean) =>
		picture(
			`cradle ${full}`,
			160,
			120,
			() =>
				(full
					? at(18, -6, markup(icon("pineapple", 62))) +
						at(62, 2, markup(icon("grapes", 56))) +
						at(100, 6, markup(icon("red-apple", 48)))
					: shape("M112 54V14Q150 8 152 54z", "#e8b06a")) +
				shape("M6 48H154L138 98H22z", "#c9824a") +
				line("M16 62H144M20 80H140", "#8f5228", 5) +
				line("M8 100Q80 130 152 100", "#8f5228", 10),
		);
	// The table is 90 high and stands on the lower edge of a picture of 190, which leaves 100
	// above it for yarn, socks or a teapot.
	const desk = picture("small table", 130, 190, () => stand(table({ width: 130, height: 90 }), 65, 190));
	// The look before the exchange; the one after it puts a teapot on the same desk.
	const knitting = combined(desk, [icon("yarn", 62), -26, 16], [icon("socks", 46), 32, 10]);
	/** It is round, and lies before her like a moon; what covers it lies upon it. */
	const belly = (name: string, upon = "") =>
		picture(`belly ${name}`, 190, 300, () => lit("#6cc4f2", (fill) => oval(95, 216, 78, 72, fill)) + upon);
	// Drawn in the coordinates of the belly, which spans x 17 to 173. The cloth runs from 14 to
	// 176, a little over both sides, so it seems to go round her.
	const padded = belly(
		"with a white cloth",
		shape("M16 196Q95 160 174 196L176 244Q95 276 14 244z", "#ffffff") +
			line("M18 212Q95 182 172 212M16 230Q95 260 174 230", "#d5dde6", 4),
	);
	// The same drawing serves for the cat on the floor, which can be dragged, and for the one that
	// lies on her afterwards.
	const cat = curledCat();
	// Starts from the belly with the cloth, so the cloth is still seen under the cat. The kicked
	// cat lies on the bare belly instead.
	const onBelly = combined(padded, [cat, 4, -76, 0.8]);
	/** Nobody's cat likes to be kicked. */
	const kicked = combined(
		belly("that kicks"),
		[icon("pouting-cat", 120), 0, 20],
		[icon("collision", 84), 54, -40],
	);
	// Starts from the bare belly, with neither cloth nor cat; she wears it in the look called
	// "gift".
	const wrapped = combined(belly("with a bow"), [icon("ribbon", 130), 0, -62]);
	// Both looks of "chuang" start from this bed. Unlike the nappies at the window, the bottle is
	// left out of the second look, and the quilt is put there in its place.
	const oldBed = bed({ width: 200, height: 130 });

	// Every onto below must match the name of a thing above it. Spot 12 has no look of its own,
	// because the cat already in the room is tied to it by "12". JavaScript lists whole-number
	// keys first and in rising order, so a loop over the spots meets "baibu" after 13, wherever it
	// is written here.
	return {
		row: {
			configId: 4231,
			levelName: "娘娘的惊喜",
			title: "娘娘有宝宝了，还不能说！\n藏好东西和肚子，最后开门",
			time: 180,
			tipType: "E",
		},
		card: { at: [12, 38], width: 725 },
		...spotScene(Level4231, {
			place: palace({ only: [] }),
			things: [
				thing("", shelf({ width: 214, height: 400, rows: 3, goods: "none", color: "#c98a5a" })).at(-268, 24),
				improves(
					"chuang_hu",
					combined(pane, [nappies, 0, 14]),
					combined(pane, [nappies, 0, 14], [curtain({ width: 200, height: 190, color: "#c8463f" }), 0, 0]),
				)
					.at(-270, 350)
					.inSight(),
				improves("bj2", fatBaby, painting({ width: 140, height: 150, motif: "hills" })).at(255, 345),
				improves("yi_fu", combined(rail, [babyShirt, 0, 7]), combined(rail, [icon("dress", 120), 0, 0]))
					.at(124, 375)
					.inSight(),
				improves("bo_lang_gu", rattle, icon("drum", 84)).at(-318, 112),
				improves("wawa", resized(ragDoll(), 0.85), icon("amphora", 84)).at(-226, 112),
				exchanged("suan_ling_shi", "lemon", "candy", -318, -20, 84),
				improves(
					"men",
					door({ width: 200, height: 410, color: "#b4453a" }),
					door({ width: 200, height: 410, color: "#b4453a", open: true }),
				).at(265, -170),
				person(
					"huangshang",
					"man-beard",
					{ clothes: "robe", top: "gold", trim: "red", hat: emperorHat },
					{ come: comeIn(), "4231_15": shock(), "4231_16": cheer() },
				)
					.at(250, -190)
					.scaled(0.85)
					.hidden(),
				improves("yao_lan", cradle(false), cradle(true)).at(-258, -144),
				improves(
					"chuang",
					combined(oldBed, [icon("baby-bottle", 60), 20, 14]),
					combined(oldBed, [quilt(180, 80, "#8f7fe0"), 6, -12]),
				).at(-262, -285),
				improves("zhuo_zi", knitting, combined(desk, [icon("teapot", 84), 0, 38])).at(-146, -285),
				nearer(
					person(
						"nv1",
						"woman-curly-hair",
						{ clothes: "robe", top: "sky", trim: "gold", hat: consortHat, wears: belly("of somebody happy") },
						{
							later: breathe(),
							idle: posing(
								{ handL: [92, 52], handR: [92, 52], lean: 3, head: -4 },
								{ face: "alarmed", watches: "right" },
							),
							"4231_7": eat({ face: "happy" }),
							"4231_12": adore(),
							"4231_13": posing({ handL: [66, 22], handR: [66, 22] }, { face: "happy", talks: true }),
							"4231_15": shock(),
							"4231_16": cheer(),
						},
						{
							yifu_2: { wears: padded },
							yifu_3: { wears: kicked },
							yifu_4: { wears: onBelly },
							gift: { wears: wrapped },
						},
					)
						.at(-10, -276)
						.scaled(1.1),
					1.04,
				),
				draggable(animal("mao", cat, { size: 130 }, { idle: breathe() }), "12").at(216, -292),
				grabber(longArm("#f8c8a4", "smooth", "#f5b730")),
			],
			tray: { columns: 7, cell: 94, mix: 3 },
			speaker: "nv1",
			spots: {
				1: {
					look: "drum",
					onto: "bo_lang_gu",
					hint: "红鼓拖到架子上的拨浪鼓",
					says: "大鼓！皇上只会问：谁这么吵？",
				},
				2: {
					look: "dress",
					onto: "yi_fu",
					hint: "裙子拖到墙上的小衣服",
					says: "换我的裙子！刚才那件，只够套一只手。",
				},
				3: {
					look: curtain({ width: 90, height: 96, color: "#c8463f" }),
					onto: "chuang_hu",
					hint: "红窗帘拖到窗户上，遮住尿布",
					says: "遮住了！刚才那排白的，像我在投降。",
				},
				4: {
					look: "amphora",
					onto: "wawa",
					hint: "花瓶拖到架子上的布娃娃",
					says: "摆花瓶！娃娃，你先进去躲躲。",
				},
				5: {
					look: "pineapple",
					onto: "yao_lan",
					hint: "菠萝拖到摇篮里",
					says: "装上水果，摇篮变果盘！还会自己晃。",
				},
				6: {
					look: "framed-picture",
					onto: "bj2",
					hint: "风景画拖到墙上的胖娃娃",
					says: "换张山水！那娃娃连胡子都想好了。",
				},
				7: { look: "grapes", onto: "nv1", says: "酸的！再来十串！……忍住，忍住。" },
				8: {
					look: quilt(110, 76, "#8f7fe0"),
					onto: "chuang",
					hint: "紫被子拖到床上，盖住奶瓶",
					says: "盖好了！奶瓶说，它再睡一会儿。",
				},
				9: {
					look: "candy",
					onto: "suan_ling_shi",
					hint: "糖拖到架子上的柠檬",
					says: "换成糖！谁天天啃柠檬？……我没有。",
				},
				11: {
					look: "teapot",
					onto: "zhuo_zi",
					hint: "茶壶拖到织小袜子的桌上",
					says: "摆壶茶！小袜子嘛，是茶壶的。",
				},
				baibu: {
					look: rag("#ffffff", "#dfe7ee"),
					onto: "nv1",
					hint: "白布给娘娘，围在肚子上",
					says: "白布围厚点！里面这位，脚劲可大了。",
				},
				12: { onto: "nv1", hint: "先给娘娘围白布，再把胖猫抱给她", says: "胖猫趴好！……谁在踢谁？都别闹！" },
				13: {
					look: "key",
					onto: "men",
					hint: "东西和肚子都藏好了，钥匙拖到门上",
					says: "皇上请进！我没胖，是猫胖！",
				},
			},
			voices: { nv1: "woman", huangshang: "oldMan" },
			lines: {
				1: ["nv1", "有宝宝的事，要等皇上生日再说……他来了？！"],
				8: ["nv1", "哎呀，踢到猫了！它叫得全宫都听见了！"],
				18: ["huangshang", "谁踢的？……朕要当爹了？！走，取名字去！"],
				14: ["huangshang", "小袜子？摇篮？……朕全猜到了！"],
				15: ["huangshang", "好胖的猫！……等等，它踢了朕一脚？"],
				20: ["nv1", "皇上……提前祝您，当爹快乐！"],
				16: effect("knock", "4231_knock"),
				22: ["nv1", "等等！里面一踢，猫就要大叫了！"],
				30: ["nv1", "别放那儿！先给我尝一颗！"],
				23: ["nv1", "它懒得动！除非有人抱。"],
				24: ["nv1", "葡萄也是酸的！换汤不换药！"],
				26: ["nv1", "哎哟，又踢我！得垫厚一点……"],
				31: ["nv1", "摇篮盖上布？更像睡着个娃了！"],
				32: ["nv1", "盖住了也鼓个包！皇上准要掀开看。"],
				33: ["nv1", "大小不对，盖不严！"],
				34: ["nv1", "又挂一块白的？更像尿布了！"],
				29: ["nv1", "还没藏好！皇上一眼就猜到了！"],
			},
		}),
	};
});
