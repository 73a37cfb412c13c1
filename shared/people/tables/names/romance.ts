import type { NamePool } from './namePool.ts';

/** French. */
export const FR: NamePool = {
  firstM: [
    'Louis', 'Gabriel', 'Jules', 'Hugo', 'Arthur', 'Raphaël', 'Antoine', 'Baptiste', 'Clément', 'Maxime', 'Nicolas',
    'Julien', 'Mathieu', 'Guillaume', 'Pierre', 'François', 'Olivier', 'Laurent', 'Thierry', 'Sébastien', 'Étienne',
    'Rémi', 'Benoît', 'Aurélien', 'Romain', 'Quentin', 'Théo', 'Adrien', 'Florian', 'Yann', 'Loïc', 'Thibault', 'Gaël',
    'Arnaud', 'Jean-Luc',
  ],
  firstF: [
    'Camille', 'Léa', 'Manon', 'Chloé', 'Inès', 'Juliette', 'Margaux', 'Océane', 'Mathilde', 'Pauline', 'Élodie',
    'Aurélie', 'Céline', 'Amélie', 'Claire', 'Émilie', 'Hélène', 'Isabelle', 'Nathalie', 'Sandrine', 'Valérie',
    'Virginie', 'Delphine', 'Anaïs', 'Maëlle', 'Clémence', 'Noémie', 'Solène', 'Justine', 'Marion', 'Lucie', 'Adèle',
    'Coralie', 'Gaëlle', 'Sylvie',
  ],
  last: [
    'Martin', 'Bernard', 'Dubois', 'Robert', 'Richard', 'Petit', 'Durand', 'Leroy', 'Moreau', 'Simon', 'Laurent',
    'Lefebvre', 'Michel', 'Bertrand', 'Roux', 'Vincent', 'Fournier', 'Morel', 'Girard', 'André', 'Mercier', 'Dupont',
    'Lambert', 'Bonnet', 'Legrand', 'Garnier', 'Faure', 'Rousseau', 'Blanc', 'Guérin', 'Roussel', 'Perrin', 'Morin',
    'Gauthier', 'Dumont', 'Fontaine', 'Chevalier', 'Masson', 'Boyer', 'Lemaire', 'Duval', 'Joly', 'Roche', 'Noël',
    'Meunier', 'Marchand', 'Dufour', 'Blanchard', 'Barbier', 'Brun', 'Giraud', 'Rivière', 'Brunet', 'Gaillard',
    'Renard', 'Leclerc', 'Aubert', 'Lacroix', 'Carpentier', 'Le Gall',
  ],
};

/** Spanish. */
export const ES: NamePool = {
  firstM: [
    'Alejandro', 'Pablo', 'Javier', 'Carlos', 'Miguel', 'José', 'Antonio', 'Manuel', 'Francisco', 'Sergio', 'Diego',
    'Álvaro', 'Adrián', 'Jorge', 'Alberto', 'Fernando', 'Raúl', 'Rubén', 'Iván', 'Óscar', 'Andrés', 'Enrique', 'Ramón',
    'Joaquín', 'Santiago', 'Mateo', 'Nicolás', 'Gonzalo', 'Ignacio', 'Emilio', 'Víctor', 'Rodrigo', 'Esteban',
    'Guillermo', 'Julián',
  ],
  firstF: [
    'Lucía', 'María', 'Carmen', 'Sofía', 'Paula', 'Marta', 'Elena', 'Cristina', 'Isabel', 'Ana', 'Pilar', 'Rocío',
    'Inés', 'Nuria', 'Raquel', 'Beatriz', 'Silvia', 'Alba', 'Irene', 'Natalia', 'Valentina', 'Camila', 'Ximena',
    'Daniela', 'Mercedes', 'Dolores', 'Teresa', 'Lorena', 'Noelia', 'Marisol', 'Guadalupe', 'Catalina', 'Verónica',
    'Alejandra', 'Paloma',
  ],
  last: [
    'García', 'Rodríguez', 'González', 'Fernández', 'López', 'Martínez', 'Sánchez', 'Pérez', 'Gómez', 'Martín',
    'Jiménez', 'Ruiz', 'Hernández', 'Díaz', 'Moreno', 'Muñoz', 'Álvarez', 'Romero', 'Alonso', 'Gutiérrez', 'Navarro',
    'Torres', 'Domínguez', 'Vázquez', 'Ramos', 'Gil', 'Ramírez', 'Serrano', 'Blanco', 'Molina', 'Morales', 'Suárez',
    'Ortega', 'Delgado', 'Castro', 'Ortiz', 'Rubio', 'Marín', 'Sanz', 'Núñez', 'Iglesias', 'Medina', 'Garrido',
    'Cortés', 'Castillo', 'Lozano', 'Guerrero', 'Cano', 'Prieto', 'Méndez', 'Cruz', 'Calvo', 'Gallego', 'Vidal', 'León',
    'Herrera', 'Márquez', 'Peña', 'Flores', 'Cabrera', 'Vargas',
  ],
};

/** Italian. */
export const IT: NamePool = {
  firstM: [
    'Francesco', 'Alessandro', 'Lorenzo', 'Matteo', 'Andrea', 'Leonardo', 'Riccardo', 'Tommaso', 'Giuseppe', 'Giovanni',
    'Marco', 'Luca', 'Davide', 'Simone', 'Federico', 'Stefano', 'Paolo', 'Roberto', 'Massimo', 'Fabio', 'Salvatore',
    'Vincenzo', 'Emanuele', 'Pietro', 'Giacomo', 'Filippo', 'Edoardo', 'Daniele', 'Michele', 'Enrico', 'Claudio',
    'Maurizio', 'Gianluca', 'Dario', 'Niccolò',
  ],
  firstF: [
    'Giulia', 'Chiara', 'Francesca', 'Alessia', 'Martina', 'Aurora', 'Giorgia', 'Federica', 'Ilaria', 'Elisa', 'Sara',
    'Eleonora', 'Roberta', 'Paola', 'Simona', 'Giovanna', 'Alessandra', 'Serena', 'Arianna', 'Benedetta', 'Ginevra',
    'Ludovica', 'Caterina', 'Margherita', 'Antonella', 'Raffaella', 'Rossella', 'Gaia', 'Viola', 'Carlotta', 'Letizia',
    'Donatella', 'Ornella', 'Flavia', 'Lucrezia',
  ],
  last: [
    'Rossi', 'Russo', 'Ferrari', 'Esposito', 'Bianchi', 'Romano', 'Colombo', 'Ricci', 'Marino', 'Greco', 'Bruno',
    'Gallo', 'Conti', 'De Luca', 'Mancini', 'Costa', 'Giordano', 'Rizzo', 'Lombardi', 'Moretti', 'Barbieri', 'Fontana',
    'Santoro', 'Mariani', 'Rinaldi', 'Caruso', 'Ferrara', 'Galli', 'Martini', 'Leone', 'Longo', 'Gentile', 'Martinelli',
    'Vitale', 'Lombardo', 'Serra', 'Coppola', 'De Santis', "D'Angelo", 'Marchetti', 'Parisi', 'Villa', 'Conte',
    'Ferraro', 'Ferri', 'Fabbri', 'Bianco', 'Marini', 'Grasso', 'Valentini', 'Messina', 'Sala', 'De Angelis', 'Gatti',
    'Pellegrini', 'Palumbo', 'Sanna', 'Farina', 'Di Stefano', 'Cattaneo',
  ],
};

/** Brazilian Portuguese. */
export const BR: NamePool = {
  firstM: [
    'João', 'Pedro', 'Gustavo', 'Rafael', 'Felipe', 'Bruno', 'Thiago', 'Matheus', 'Guilherme', 'Vinícius', 'Eduardo',
    'Marcelo', 'Ricardo', 'Paulo', 'Luiz', 'Caio', 'Renato', 'Fábio', 'André', 'Leandro', 'Márcio', 'Henrique',
    'Murilo', 'Otávio', 'Davi', 'Heitor', 'Danilo', 'Rogério', 'Sérgio', 'Wagner', 'Anderson', 'Everton', 'Diogo',
    'Flávio', 'Maurício',
  ],
  firstF: [
    'Juliana', 'Fernanda', 'Mariana', 'Larissa', 'Letícia', 'Gabriela', 'Bruna', 'Carolina', 'Patrícia', 'Aline',
    'Adriana', 'Renata', 'Luana', 'Thaís', 'Bianca', 'Rafaela', 'Priscila', 'Débora', 'Tatiane', 'Vitória', 'Manuela',
    'Luíza', 'Isadora', 'Giovana', 'Lívia', 'Márcia', 'Cláudia', 'Raíssa', 'Jéssica', 'Flávia', 'Helena', 'Cecília',
    'Eliane', 'Rosana', 'Yara',
  ],
  last: [
    'Silva', 'Santos', 'Oliveira', 'Souza', 'Rodrigues', 'Ferreira', 'Alves', 'Pereira', 'Lima', 'Gomes', 'Costa',
    'Ribeiro', 'Martins', 'Carvalho', 'Almeida', 'Lopes', 'Soares', 'Fernandes', 'Vieira', 'Barbosa', 'Rocha', 'Dias',
    'Nascimento', 'Andrade', 'Moreira', 'Nunes', 'Marques', 'Machado', 'Mendes', 'Freitas', 'Cardoso', 'Ramos',
    'Gonçalves', 'Santana', 'Teixeira', 'Araújo', 'Pinto', 'Correia', 'Cavalcanti', 'Monteiro', 'Moura', 'Campos',
    'Batista', 'Barros', 'Rezende', 'Azevedo', 'Medeiros', 'Fonseca', 'Pires', 'Macedo', 'Guimarães', 'Nogueira',
    'Tavares', 'Farias', 'Brandão', 'Siqueira', 'Magalhães', 'Peixoto', 'Queiroz', 'Xavier',
  ],
};
