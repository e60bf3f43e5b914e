export * from "./Film";
export * from "./FilmCamera";
export * from "./LiquidSprite";
export * from "./MeshPicture";
